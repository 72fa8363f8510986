export interface Mail {
  recipients?: string[];
  subject?: string;
  body?: string;
}

/** Not every mail app says what became of the message. */
export type MailResult = 'sent' | 'saved' | 'cancelled' | 'undetermined';

export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Passes the address to whichever app handles it; rejects when there is none. */
  open(url: string): Promise<void>;
  /** The app's own page in the system's settings. */
  openSettings(): Promise<void>;
  composeMail(mail: Mail): Promise<MailResult>;
  /** The link that started the app. */
  getInitial(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  onOpen(listener: (url: string) => void): () => void;
}
