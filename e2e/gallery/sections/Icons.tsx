/*
 * Draws the icons by name, first all in one square size and then the wide ones at widths of their
 * own. The names come from the two icon tables, so a new icon appears without being listed here.
 */
import { View } from 'react-native';

import { GLYPHS } from '#/assets/icons/glyphs';
import { DRAWN_ICONS } from '#/components/icons/drawnIcons';
import { Icon, type IconName } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { Color } from '#/theme/Color';

/**
 * The Set drops a name that stands in both tables; as the name is the React key, a duplicate would
 * clash.
 */
const names = [...new Set([...Object.keys(GLYPHS), ...Object.keys(DRAWN_ICONS)])] as IconName[];

/** Icons that are no squares, and those of a size of their own. */
const WIDTHS: Partial<Record<IconName, number>> = {
  obluneWatermark: 64,
  obluneDownloadWordmark: 129,
  obluneWordmark: 118,
  fiveStarsRating: 86,
  earnTopUpCreditsThree: 60,
  earnTopUpCreditsSix: 60,
  borderedRewind: 48,
  stepForward: 48,
  obluneOutlined: 58,
  lathmarkWordmark: 160,
  wordmarkStacked: 170,
};

/**
 * A wide icon can be drawn twice among the same siblings, so its second key gets a suffix:
 * "obluneWordmark" and "obluneWordmark wide".
 */
export const Icons = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 }}>
    {names.map((name) => (
      <Icon key={name} name={name} size={26} />
    ))}
    {(Object.entries(WIDTHS) as [IconName, number][]).map(([name, width]) => (
      <Icon key={`${name} wide`} name={name} width={width} />
    ))}
    <Icon name="close" size={26} color={[Color.WHITE, Color.BLACK]} />
    <IconButton icon="share" size={24} accessibilityLabel="Share" onPress={() => {}} />
  </View>
);
