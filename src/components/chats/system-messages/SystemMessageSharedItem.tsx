import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { SharedCard } from './SharedCard';

/** Says that a press plays something. */
export const PlayChip = ({ colour = Color.WHITE_10 }: { colour?: string }) => (
  <View style={[styles.play, { backgroundColor: colour }]}>
    <Icon name="play" size={12} color={Color.WHITE_95_SOLID} />
  </View>
);

export function playRelease(itemId?: number, itemReleaseId?: number) {
  if (itemId) openOverTabs('ItemInitialisedContextPlayer', { itemId, itemReleaseId });
}

export function SystemMessageSharedItem(props: SystemMessageOf<'SharedItem'>) {
  const { itemId, itemReleaseId, itemName, artistName, artwork, resourceType } = props;
  return (
    <SharedCard
      {...props}
      label={`${itemName}, ${artistName}`}
      colour={Color.WHITE_10_SOLID}
      pressedOpacity={0.8}
      onPress={() => playRelease(itemId, itemReleaseId)}
    >
      <ObluneImage source={artwork} style={styles.artwork} />
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" transform="uppercase" numberOfLines={2}>
          {itemName}
        </OBText>
        <View style={styles.line}>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.artist}>
            {artistName}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>{` · ${resourceType}`}</OBText>
        </View>
      </View>
      <PlayChip />
    </SharedCard>
  );
}

const styles = StyleSheet.create({
  artwork: { width: 60, height: 60, borderRadius: 4 },
  texts: { flexShrink: 1, flexGrow: 1, gap: 4 },
  line: { flexDirection: 'row' },
  artist: { flexShrink: 1, maxWidth: '80%' },
  play: { padding: 7, borderRadius: 13 },
});
