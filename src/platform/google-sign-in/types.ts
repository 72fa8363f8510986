interface GoogleAccount {
  idToken: string | null;
  email: string;
}

export interface GoogleSignIn {
  /** Shows the accounts on the phone. Resolves to null when the person changes their mind. */
  signIn(clientId: string): Promise<GoogleAccount | null>;
  /** Lets the person choose again the next time. */
  signOut(): Promise<unknown>;
}

type Reason = 'in-progress' | 'no-play-services' | 'no-screen';

/** A sign-in that failed before the person was asked. */
export class GoogleSignInError extends Error {
  constructor(
    readonly reason: Reason,
    message: string,
  ) {
    super(message);
  }
}
