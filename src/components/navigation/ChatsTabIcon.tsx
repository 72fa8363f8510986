import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { Icon, type IconProps } from '#/components/icons/Icon';
import { Appearing } from '#/platform/transitions/Appearing';
import { LastReceivedChatSenderAtom } from '#/states/Chat/unreadCountAtoms';

const SHOWN_MS = 3000;

/** Shows for a moment who has just written. */
export function ChatsTabIcon({ size = 26, ...icon }: IconProps) {
  const sender = useAtomValue(LastReceivedChatSenderAtom);
  const [lastSender, setLastSender] = useState<typeof sender>(null);
  const shownSender = sender === lastSender ? null : sender;

  useEffect(() => {
    const timer = setTimeout(() => setLastSender(sender), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [sender]);

  return (
    <>
      <Icon {...icon} size={size} />
      {shownSender && (
        <Appearing style={styles.sender}>
          <Avatar
            size={size}
            imageAvatarProps={{ src: shownSender.picture }}
            letterAvatarProps={{ text: shownSender.name, avatarColourMix: shownSender.avatarColourMix }}
          />
        </Appearing>
      )}
    </>
  );
}

const styles = StyleSheet.create({ sender: StyleSheet.absoluteFill });
