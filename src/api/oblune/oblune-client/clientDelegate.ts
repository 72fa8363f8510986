interface ClientDelegate {
  /** The backend refuses this device; `userIdentifier` is the profile that was signed in. */
  onDeviceBanned(userIdentifier: string): void;
}

let delegate: ClientDelegate | null = null;

/** What the client needs done beyond its reach. The app hands it in once, when it starts. */
export const setClientDelegate = (next: ClientDelegate) => void (delegate = next);

export const clientDelegate: ClientDelegate = {
  onDeviceBanned: (userIdentifier) => delegate?.onDeviceBanned(userIdentifier),
};
