import { useAtom } from 'jotai';

import { ExternalChatWarningsAtom } from '#/states/Chat/chatAtoms';

export function useExternalChatWarningsState() {
  const [warnings, setWarnings] = useAtom(ExternalChatWarningsAtom);
  return {
    getWarning: (channelId: string) => warnings[channelId],
    isVisible: (channelId: string) => !!warnings[channelId]?.warned && !warnings[channelId].ignored,
    markWarned: (channelId: string) =>
      setWarnings((all) =>
        all[channelId]?.warned ? all : { ...all, [channelId]: { warned: true, ignored: false } },
      ),
    dismiss: (channelId: string) =>
      setWarnings((all) => ({ ...all, [channelId]: { warned: true, ignored: true } })),
  };
}
