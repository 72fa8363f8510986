export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** The system decides whether it asks, and tells nobody what the person answered. */
  request(): Promise<void>;
}
