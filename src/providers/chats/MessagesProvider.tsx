import { useEffect, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { navigateToVerification } from '#/navigation/navigateToVerification';

/** The code that keeps the user connected loads after the first screen. */
async function start(signal: AbortSignal) {
  const [{ startChatConnection }, { createSendGate }, { GetStreamClient }, { followRemovals }] =
    await Promise.all([
      import('#/services/chats/chatConnection'),
      import('#/services/chats/createSendGate'),
      import('#/services/chats/GetStreamClient'),
      import('#/hooks/chats/closeChannel'),
    ]);
  if (signal.aborted) return;
  GetStreamClient.setSendGate(
    createSendGate((onSuccess) => navigateToVerification({ screen: 'GetStarted', params: { onSuccess } })),
  );
  signal.addEventListener('abort', startChatConnection());
  signal.addEventListener('abort', followRemovals());
}

/** Connects whoever is signed in to the chat service. */
export function MessagesProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    const ending = new AbortController();
    start(ending.signal).catch((error) =>
      LoggerService.error('[GetStream] The chat could not be started', { error }),
    );
    return () => ending.abort();
  }, []);
  return children;
}
