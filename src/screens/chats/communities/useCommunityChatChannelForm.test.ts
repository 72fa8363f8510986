import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { draftOf } from '#/services/changes/draftOf';
import { DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM } from '#/transformers/chat-channel/communityChannelForm';
import { useCommunityChatChannelForm } from './useCommunityChatChannelForm';

test('only what was changed is kept, since others may change the rest before it is saved', () => {
  const saved = { ...DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM, name: 'Night Bus', description: 'Late records.' };
  const { result } = renderAppHook(() => useCommunityChatChannelForm({ draft: 'room', saved }));
  act(() => result.current.setForm((form) => ({ ...form, name: 'Day Bus' })));
  expect(JSON.parse(draftOf('room').read())).toEqual({ name: 'Day Bus' });
});
