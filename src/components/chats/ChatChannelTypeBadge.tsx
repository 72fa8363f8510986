import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { GlobeIcon, LockIcon } from './channelIcons';

/** How each kind of community channel is marked wherever it shows. */
export const CHANNEL_VISIBILITY = {
  public: { ground: Color.GREEN_20, color: Color.GREEN, Icon: GlobeIcon },
  private: { ground: Color.ORANGE_20, color: Color.ORANGE, Icon: LockIcon },
} as const;

export type ChannelVisibility = keyof typeof CHANNEL_VISIBILITY;

export function ChatChannelTypeBadge({ type }: { type: ChannelVisibility }) {
  const { t } = useLocalization();
  const { ground, color, Icon } = CHANNEL_VISIBILITY[type];
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <Icon color={color} />
      <OBText variant="12BoldParagraph" color={color}>
        {t(`createCommunityChatChannel.${type}Badge`)}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 20,
  },
});
