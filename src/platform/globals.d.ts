// Every engine the app runs on has these; the types for phones leave them out.
declare function atob(base64: string): string;
declare function btoa(binary: string): string;
interface Performance {
  /** Milliseconds of a clock that can't be set. */
  now(): number;
}
declare var performance: Performance;

// The browser's renderer, which brings no types of its own.
declare module 'react-dom' {
  /** Runs `change` and renders all of it before it returns. */
  export function flushSync<Result>(change: () => Result): Result;
}
