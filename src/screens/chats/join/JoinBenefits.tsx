import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

const COLLECTOR_CYAN = '#00E5FF';
/** Of the three lines. */
const WAITING_WIDTHS = [200, 240, 180];

interface Props {
  /** What a collector does. */
  action: 'Collect' | 'Support';
  /** Unknown until the room has loaded. */
  artistName?: string;
}

const Line = ({ children }: { children: React.ReactNode }) => (
  <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center" style={styles.line}>
    {children}
  </OBText>
);

/** What a track of the artist brings to whoever joins their room. */
export function JoinBenefits({ action, artistName }: Props) {
  if (!artistName) {
    return (
      <View style={styles.waiting}>
        {WAITING_WIDTHS.map((width) => (
          <Skeleton key={width} width={width} height={10} />
        ))}
      </View>
    );
  }
  return (
    <View>
      <Line>
        {`${action} `}
        <OBText variant="12BoldParagraph" color={Color.WHITE_50}>{`any ${artistName} track`}</OBText>
        {' to unlock the'}
      </Line>
      <View style={styles.row}>
        <Line>exclusive</Line>
        <SupporterBadge />
        <Line>{`badge - hang with ${artistName}`}</Line>
      </View>
      <Line>and connect with fans worldwide!</Line>
    </View>
  );
}

function SupporterBadge() {
  const { t } = useLocalization();
  return (
    <View style={styles.badge}>
      <OBText variant="8BoldParagraph" color={Color.BLACK_90_SOLID}>
        {t('joinChatRoom.support.badge.icon')}
      </OBText>
      <OBText variant="10BoldParagraph" color={Color.BLACK_90_SOLID}>
        {t('joinChatRoom.support.badge.text')}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { lineHeight: 20 },
  waiting: { height: 60, alignItems: 'center', justifyContent: 'space-around' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 4,
  },
  badge: {
    height: 16,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 16,
    backgroundColor: COLLECTOR_CYAN,
  },
});
