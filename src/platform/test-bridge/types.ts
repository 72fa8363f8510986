/** Lets a walk through the running app trigger what the outside world does, and set what stand-ins answer. */
export interface TestBridge {
  /** Offers `handle` as `window.oblune[name]`; a production build offers nothing. */
  expose<Arguments extends unknown[]>(name: string, handle: (...args: Arguments) => unknown): void;
  /** Names the code to load when a walk calls a handle before the app has come to the part that offers it. */
  onMissing(load: () => Promise<unknown>): void;
}
