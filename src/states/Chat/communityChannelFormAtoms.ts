import { atom } from 'jotai';

import { DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM } from '#/transformers/chat-channel/communityChannelForm';

/** What the open form says; the screens above it write into it too. */
export const CommunityChatChannelFormAtom = atom(DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM);

export const ResetCommunityChatChannelFormAtom = atom(null, (_, set) =>
  set(CommunityChatChannelFormAtom, DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM),
);

export const CommunityChatChannelFormValidAtom = atom((get) => {
  const { name, description, image, artists } = get(CommunityChatChannelFormAtom);
  return name.trim() !== '' && description.trim() !== '' && !!image && artists.length > 0;
});
