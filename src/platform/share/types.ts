export interface ShareContent {
  title?: string;
  message?: string;
  /** An address or the local address of a picture. */
  url?: string;
}

export interface ShareResult {
  didShare: boolean;
  /** Where it went, as the system names it; many systems keep that to themselves. */
  destination?: string;
}
