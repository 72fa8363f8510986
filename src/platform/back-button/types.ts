/** Returns whether it handled the press; if not, the previous listener is asked. */
export type BackHandler = () => boolean;

export interface BackButton {
  /** The last one to subscribe is asked first. */
  subscribe(handler: BackHandler): () => void;
}
