import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

const COLLECTOR_CYAN = '#00E5FF';

interface Props {
  /** What a collector does. */
  action: 'Collect' | 'Support';
  artistName?: string;
}

const Line = ({ children }: { children: React.ReactNode }) => (
  <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center" style={styles.line}>
    {children}
  </OBText>
);

/** What a track of the artist brings to whoever joins their room. */
export const JoinBenefits = ({ action, artistName = 'Artist' }: Props) => (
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
