export type AuthorisationResult =
  { type: 'success'; url: string } | { type: 'cancel' } | { type: 'failure'; error: Error };

export interface WebAuthentication {
  /** Where the service sends the person back to. */
  returnAddress(path: string): string;
  /** Opens the service's page and waits until it leads back to the return address. */
  authorise(request: { url: string; returnAddress: string }): Promise<AuthorisationResult>;
}
