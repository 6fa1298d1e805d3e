export const Colors = {
  background: '#f2f2f2',
  black: '#000000',
  blue: '#2e78bd',
  button: '#14b573',
  danger: '#d93025',
  dark: '#050505',
  gold: '#f3af31',
  headerList: '#f2f9f5',
  light: '#fff',
  lightDark: '#65676a',
  /** For icons, lines and marks. */
  primary: '#00913e',
  /** For green text, and for the background of white text. */
  secondary: '#007834',
  shadow: '#cccccc',
} as const;

/** Text needs a contrast of 4.5 : 1, which only the darkest of the greens has. */
export const inkOf = (color: string) =>
  color === Colors.primary || color === Colors.button ? Colors.secondary : color;
