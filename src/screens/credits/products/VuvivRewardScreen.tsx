import { useState } from 'react';

import { ChallengeActionType } from '#/api/oblune/graphql/generated';
import { useErrorToast } from '#/components/notices/useErrorToast';
import { LoggerService } from '#/core/logger/LoggerService';
import { useGetAccountProductVuviv } from '#/hooks/credits/useAccountProducts';
import { useReportChallengeAction } from '#/hooks/credits/useReportChallengeAction';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { useEarnPageScreenData } from '../earn/useEarnPageScreenData';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { LaunchButton } from './LaunchButton';
import { useActivateProfileProductVuviv } from './useActivateProfileProductVuviv';
import { useVuvivCountDown } from './useVuvivCountDown';
import { VuvivCountdownCard } from './VuvivCountdownCard';

const DURATION = '10m';

/** Starts the Vuviv that a day's reward brought. Starting it claims the day. */
export function VuvivRewardScreen({ route }: ScreenProps<'VuvivReward'>) {
  const { t } = useLocalization();
  const { data: product, isLoading, refetch } = useGetAccountProductVuviv();
  const { isVuvivActive, isStartCounterRunning, setIsStartCounterRunning, ...countdown } =
    useVuvivCountDown(product);
  const { reportChallengeAction } = useReportChallengeAction();
  const { activateProfileProductVuviv } = useActivateProfileProductVuviv();
  const { refresh } = useEarnPageScreenData();
  const showErrorToast = useErrorToast();
  const [isUsed, setIsUsed] = useState(false);

  const launch = async () => {
    setIsStartCounterRunning(true);
    try {
      const actionType = ChallengeActionType.CONFIRM_SIGN_IN;
      LoggerService.info('Reporting challenge action', { actionType, rewardType: 'VUVIV' });
      await reportChallengeAction(actionType);
      await activateProfileProductVuviv({ rewardId: route.params.rewardId });
      setIsUsed(true);
    } catch (error) {
      LoggerService.error('Error reporting challenge action', { error });
      showErrorToast('sorry');
    } finally {
      setIsStartCounterRunning(false);
      void refresh();
    }
  };

  return (
    <AccountProductSheetLayout
      title={t(isVuvivActive ? 'vuviv.active.title' : 'vuviv.inactive.title')}
      subtitle={
        isVuvivActive ? t('vuviv.active.subtitle') : t('vuviv.inactive.subtitle', { duration: DURATION })
      }
      iconImage={require('#/assets/images/vuviv.webp')}
      accentColor={Color.VUVIV_PINK}
      isLoading={isLoading}
      error={!product}
      onRetry={refetch}
      remainingActivations={isUsed ? 0 : 1}
      hideNextRefreshAndActivations={isVuvivActive || isUsed}
    >
      {isVuvivActive ? (
        <VuvivCountdownCard {...countdown} />
      ) : (
        <LaunchButton
          label={t(isUsed ? 'vuviv.inactive.button.disabled' : 'accountProductSheet.launchNow')}
          disabled={isUsed}
          isLoading={isStartCounterRunning}
          onPress={launch}
        />
      )}
    </AccountProductSheetLayout>
  );
}
