/** For tokens and other secrets; they may not be stored anywhere else. */
export interface SecureStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  deleteItem(key: string): Promise<void>;
  /** In a browser, other tabs share the store. */
  onChangeElsewhere(listener: () => void): void;
}
