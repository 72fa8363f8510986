/** Says whether it dealt with the press; if not, the one before it is asked. */
export type BackHandler = () => boolean;

export interface BackButton {
  /** The last one to subscribe is asked first. */
  subscribe(handler: BackHandler): () => void;
}
