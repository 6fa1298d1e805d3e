// Metro turns these into numbers on phones and into addresses in a browser.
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
