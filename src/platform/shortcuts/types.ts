/** The entries that a long press on the app's icon offers. */
export interface Shortcuts {
  /** The shortcut that started the app. */
  getInitial(): Promise<string | null>;
  onPress(listener: (id: string) => void): () => void;
}
