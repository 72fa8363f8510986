import type { PropsWithChildren } from 'react';

import { ShareAvailabilityContext } from '#/hooks/sharing/useShareAvailability';

const OFFERED = { availability: { snapchat: true, instagram: true, whatsapp: true } };

export const ShareAvailabilityProvider = ({ children }: PropsWithChildren) => (
  <ShareAvailabilityContext value={OFFERED}>{children}</ShareAvailabilityContext>
);
