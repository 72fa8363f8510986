/** Lets a walk through the running app trigger what the outside world does, and set what stand-ins answer. */
export interface TestBridge {
  /** Offers `handle` as `window.oblune[name]`; a production build offers nothing. */
  expose<Arguments extends unknown[]>(name: string, handle: (...args: Arguments) => unknown): void;
}
