import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EdgeFade } from '#/components/effects/EdgeFade';
import { HeaderFrame } from '#/components/header/HeaderFrame';
import { IconButton } from '#/components/icons/IconButton';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { OBText } from '#/components/text/OBText';
import { useToday } from '#/hooks/app-state/useToday';
import { useDailyRewardsChallengeData } from '#/hooks/credits/useDailyRewardsChallengeData';
import { useIsSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { getOpenDay } from '#/transformers/credits/challenge';
import { ClaimDailyRewardButton } from './ClaimDailyRewardButton';
import { DailyRewardsList } from './DailyRewardsList';

/** The fade lies in it. */
const BUTTON_GAP = 16;

/** The days of the week with their rewards, and the button that claims the open one. */
export function DailyRewardsScreen({ navigation }: ScreenProps<'DailyRewards'>) {
  const { t } = useLocalization();
  const dailyRewards = useDailyRewardsChallengeData();
  const today = useToday();
  // The button stays in sight on a small screen too.
  const room = useIsSmallDevice() ? { above: 4, around: 10 } : { above: 56, around: 40 };
  const paddingBottom = useFormSheetBottomPadding(4);
  const [claimedTaskId, setClaimedTaskId] = useState<number>();

  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <DailyRewardsHeader onClose={() => navigation.goBack()} />
      <Loaded
        of={dailyRewards}
        empty={<Placeholder emoji={t('dailyRewards.icon')} title={t('dailyRewards.nothing')} />}
      >
        {(challenge) => (
          <>
            <View style={styles.days}>
              <ScrollView contentContainerStyle={[styles.content, { paddingTop: room.above }]}>
                <View style={styles.texts}>
                  <OBText aria-hidden variant="40BoldTitle">
                    {t('dailyRewards.icon')}
                  </OBText>
                  <OBText role="heading" variant="24BoldTitle">
                    {t('dailyRewards.title')}
                  </OBText>
                  <OBText color={Color.WHITE_50} align="center">
                    {t('dailyRewards.subtitle')}
                  </OBText>
                </View>
                <View style={{ paddingTop: room.around, paddingBottom: room.around + BUTTON_GAP }}>
                  <DailyRewardsList dailyRewards={challenge} today={today} claimedTaskId={claimedTaskId} />
                </View>
              </ScrollView>
              <EdgeFade edge="bottom" on="sheet" />
            </View>
            <ClaimDailyRewardButton
              activeTask={getOpenDay(challenge, today)}
              onClaimed={({ challengeTaskId }) => setClaimedTaskId(challengeTaskId)}
            />
          </>
        )}
      </Loaded>
    </View>
  );
}

function DailyRewardsHeader({ onClose }: { onClose(): void }) {
  const { t } = useLocalization();
  return (
    <HeaderFrame
      isTransparent
      left={
        <IconButton
          icon="closeCircle"
          size={32}
          color={Color.WHITE_50}
          accessibilityLabel={t('common.close')}
          onPress={onClose}
          style={styles.close}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { marginLeft: 16 },
  // The button follows, and stays in sight where the days have to scroll.
  days: { flexShrink: 1, marginBottom: -BUTTON_GAP },
  content: { paddingHorizontal: 16 },
  texts: { alignItems: 'center', gap: 8 },
});
