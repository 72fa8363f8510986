export interface GoogleAccount {
  idToken: string | null;
  email: string;
}

export interface GoogleSignIn {
  /** Shows the accounts on the phone. Gives null when the person changes their mind. */
  signIn(clientId: string): Promise<GoogleAccount | null>;
  /** Lets the person choose anew the next time. */
  signOut(): Promise<unknown>;
}

type Reason = 'in-progress' | 'no-play-services' | 'no-screen';

/** A sign-in that could not even ask. */
export class GoogleSignInError extends Error {
  constructor(
    readonly reason: Reason,
    message: string,
  ) {
    super(message);
  }
}
