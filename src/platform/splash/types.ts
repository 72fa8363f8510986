export interface Splash {
  /** Leaves the splash screen up until `hide`. Call it before the first view is drawn. */
  keep(): void;
  hide(): void;
}
