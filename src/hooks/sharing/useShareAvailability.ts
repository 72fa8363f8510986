import { createContext, use } from 'react';

export interface ShareAvailability {
  snapchat?: boolean;
  instagram?: boolean;
  /** Instagram's and Facebook's. */
  stories?: boolean;
  whatsapp?: boolean;
}

export const ShareAvailabilityContext = createContext<{ availability: ShareAvailability }>({
  availability: {},
});

/** The apps that may be offered to share to. Whether they are installed shows when one is opened. */
export const useShareAvailability = () => use(ShareAvailabilityContext);
