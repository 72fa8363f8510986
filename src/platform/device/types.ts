export interface Device {
  /** Stays the same when the app is installed again. */
  persistentId(): Promise<string>;
  /** Known even where the persistent one is not; may change with a new installation. */
  uniqueId(): Promise<string>;
}
