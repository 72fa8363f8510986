import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  resource: ResourceType;
  title: string;
  subtitle: string;
  coverImage: string;
  collectionItemsNames: readonly string[];
  onCancel(): void;
}

/** What is about to be collected. An album opens to the list of its tracks. */
export function CollectableItemPurchaseDetail({
  resource,
  title,
  subtitle,
  coverImage,
  collectionItemsNames: names,
  onCancel,
}: Props) {
  const { t } = useLocalization();
  // As high as its text once that is known.
  const [maxHeight, setMaxHeight] = useState(220);
  const { toggled, toggleMenu, rToggledMenuStyle, rMenuIconStyle } = useAnimatedToggledMenu({ maxHeight });
  const isAlbum = resource === ResourceType.Album;
  const kind = isAlbum ? 'album' : 'track';
  const hasList = names.length > 1;
  const lines = toggled ? undefined : 1;

  return (
    <View style={styles.detail}>
      <View style={styles.kind}>
        <View style={styles.kindTexts}>
          <OBText role="heading" variant="14BoldParagraph" transform="uppercase">
            {t(`collectableCollection.itemTypes.${kind}.title`)}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t(`collectableCollection.itemTypes.${kind}.subtitle`)}
          </OBText>
        </View>
        <IconButton icon="x" size={20} accessibilityLabel={t('common.close')} onPress={onCancel} />
      </View>
      <PressableOpacity
        disabled={!hasList}
        aria-expanded={hasList ? toggled : undefined}
        onPress={hasList ? toggleMenu : undefined}
        style={styles.release}
      >
        <View style={styles.artwork}>
          <ObluneImage source={coverImage} contentFit="contain" style={styles.cover} />
          {isAlbum && <Icon name="discs" size={13} color={Color.WHITE} style={styles.discs} />}
        </View>
        <View style={styles.texts}>
          <View style={styles.title}>
            <OBText variant="16BoldParagraph" numberOfLines={lines} style={styles.shrink}>
              {title}
            </OBText>
            {hasList && (
              <Animated.View style={rMenuIconStyle}>
                <Icon name="menuArrowUp" size={20} />
              </Animated.View>
            )}
          </View>
          <OBText variant="14RegularParagraph" color={Color.WHITE_80} numberOfLines={lines}>
            {subtitle}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t('collectableCollection.trackCount', { count: names.length || 1 })}
          </OBText>
          {hasList && (
            <Animated.View aria-hidden={!toggled} style={[styles.names, rToggledMenuStyle]}>
              <View
                style={styles.measured}
                onLayout={({ nativeEvent }) => setMaxHeight(nativeEvent.layout.height)}
              >
                <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
                  {names.map((name, index) => `${index + 1}. ${name}`).join('\n')}
                </OBText>
              </View>
            </Animated.View>
          )}
        </View>
      </PressableOpacity>
    </View>
  );
}

const OPENING = { mass: 0.5, overshootClamping: true };

/** A block that opens to its full height, and the arrow that turns with it. */
function useAnimatedToggledMenu({ maxHeight }: { maxHeight: number }) {
  const [toggled, setToggled] = useState(false);
  const opening = useDerivedValue(() => withSpring(toggled ? 1 : 0, OPENING));
  const rToggledMenuStyle = useAnimatedStyle(() => ({
    height: opening.get() * maxHeight,
    opacity: withTiming(toggled ? 1 : 0, { duration: 600 }),
  }));
  const rMenuIconStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(opening.get(), [0, 1], [180, 0])}deg` }],
  }));
  return { toggled, toggleMenu: () => setToggled(!toggled), rToggledMenuStyle, rMenuIconStyle };
}

const styles = StyleSheet.create({
  detail: { gap: 20 },
  kind: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  kindTexts: { gap: 4 },
  release: { flexDirection: 'row', gap: 12 },
  artwork: { alignSelf: 'flex-start' },
  cover: { width: 60, height: 60, borderRadius: 8 },
  discs: { position: 'absolute', right: 4, bottom: 4 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  names: { overflow: 'hidden' },
  measured: { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: 8 },
});
