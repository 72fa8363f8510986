import { navigateToProfile } from '#/navigation/navigateTo';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

/** Leads from an artist’s room to their profile. */
export function openArtist({ metadata: { artistProfileId } }: ChatChannel) {
  if (artistProfileId) navigateToProfile({ profileId: artistProfileId, isArtist: true });
}
