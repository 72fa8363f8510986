import type { PropsWithChildren } from 'react';

import { ShareAvailabilityContext } from '#/hooks/sharing/useShareAvailability';
import { hasKey } from '#/platform/outsideServices';

const OFFERED = {
  availability: {
    snapchat: hasKey('SNAPCHAT_CLIENT_ID'),
    instagram: true,
    stories: hasKey('FACEBOOK_APP_ID'),
    whatsapp: true,
  },
};

export const ShareAvailabilityProvider = ({ children }: PropsWithChildren) => (
  <ShareAvailabilityContext value={OFFERED}>{children}</ShareAvailabilityContext>
);
