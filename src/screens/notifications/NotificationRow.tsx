import { StyleSheet, View } from 'react-native';

import { GLYPHS } from '#/assets/icons/glyphs';
import type { MessageFragment } from '#/api/oblune/graphql/generated';
import { Avatar } from '#/components/avatars/Avatar';
import { Icon, type IconName } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { OBText } from '#/components/text/OBText';
import { useServerLeadNavigation } from '#/hooks/navigation/useServerLeadNavigation';
import { useTimedText } from '#/hooks/state/useTimedText';
import { transformServerNavigation } from '#/navigation/transformServerNavigation';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

export function NotificationRow({ message }: { message: MessageFragment }) {
  const { navigate } = useServerLeadNavigation();
  const { mainImage, secondaryImage, icon, navigationScreen, navigationData, messageType } = message;

  const age = useTimedText(() => formatDateDistance({ date: message.sentAt }));

  const open = () =>
    navigate(
      transformServerNavigation({
        ...navigationData,
        screen: navigationScreen,
        notificationType: messageType,
      }),
    );

  return (
    <PressableListItem onPress={navigationScreen ? () => void open() : undefined}>
      <View style={styles.row}>
        <View>
          <Avatar
            size={48}
            imageAvatarProps={{ src: mainImage }}
            letterAvatarProps={{ text: message.message }}
          />
          <KindIcon icon={icon} />
        </View>
        <OBText style={styles.text} numberOfLines={3}>
          <MessageText text={message.message} />
          {'\u00A0'}
          <OBText color={Color.WHITE_50}>{age}</OBText>
        </OBText>
        {!!secondaryImage && <ObluneImage source={secondaryImage} style={styles.about} />}
      </View>
    </PressableListItem>
  );
}

/** The server names one of the app's icons; a name that this version doesn't know draws nothing. */
function KindIcon({ icon }: Pick<MessageFragment, 'icon'>) {
  if (!icon || !Object.hasOwn(GLYPHS, icon)) return null;
  return (
    <View style={styles.icon}>
      <Icon name={icon as IconName} size={12} />
    </View>
  );
}

/** Names stand out, so that the eye finds who did it. */
const MessageText = ({ text }: { text: string }) =>
  text.split(/(=[\w.]*\w)/).map((part, index) => (
    <OBText key={index} variant={part.startsWith('=') ? '14BoldParagraph' : '14RegularParagraph'}>
      {part}
    </OBText>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: {
    ...disc(22),
    position: 'absolute',
    right: -4,
    bottom: -2,
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    backgroundColor: Color.WHITE_10_SOLID,
  },
  text: { flex: 1, minWidth: 0, marginVertical: 4 },
  about: { width: 44, height: 44, borderRadius: 8 },
});
