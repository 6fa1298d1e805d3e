// On phones Metro replaces an imported file by a number, in browsers by its address.
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.ttf' {
  const source: number;
  export default source;
}
declare module '*.woff2' {
  const source: string;
  export default source;
}
