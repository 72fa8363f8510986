import { useState } from 'react';
import { View } from 'react-native';

import { ChallengeActionType, ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { LoggerService } from '#/core/logger/LoggerService';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import { useReportChallengeAction } from '#/hooks/credits/useReportChallengeAction';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { showErrorToast } from '#/services/toast/systemToasts';
import { Color } from '#/theme/Color';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { BlastTextInput } from './BlastTextInput';
import { LaunchButton } from './LaunchButton';
import { useSendBlast } from './useSendBlast';

/** Sends the Blast that a day's reward brought. Sending it claims the day. */
export function BlastRewardScreen({ route }: ScreenProps<'BlastReward'>) {
  const { t } = useLocalization();
  const { data: product, isLoading, refetch } = useGetAccountProductBlast();
  const { reportChallengeAction } = useReportChallengeAction();
  const { message, onUpdateInput, isSendingBlast, moderationFailed, onCloseModerationFailed, send } =
    useSendBlast({ isWon: true });
  const [isUsed, setIsUsed] = useState(false);
  const isDisabled = isUsed || isSendingBlast;

  const launch = async () => {
    if (!message.trim()) return showErrorToast(t('blast.emptyMessageError'));
    const isSent = await send(async (text) => {
      const actionType = ChallengeActionType.CONFIRM_SIGN_IN;
      LoggerService.info('Reporting challenge action', { actionType, rewardType: 'BLAST' });
      await reportChallengeAction(actionType);
      return { message: text, screen: ServerNavigationScreen.Earn, rewardId: route.params.rewardId };
    });
    setIsUsed(isSent);
  };

  if (moderationFailed) return <BlastModerationFailedCard onClose={onCloseModerationFailed} />;
  return (
    <AccountProductSheetLayout
      title={t('blast.title')}
      subtitle={t('blast.subtitle', { count: product?.settings.recipients ?? 0 })}
      iconImage={require('#/assets/images/blast.webp')}
      accentColor={Color.PURPLE_DARK}
      isLoading={isLoading}
      error={!product}
      onRetry={refetch}
      remainingActivations={isDisabled ? undefined : 1}
    >
      <View style={{ gap: 12 }}>
        {!isUsed && (
          <BlastTextInput
            message={message}
            onUpdateInput={onUpdateInput}
            onSendBlastMessage={launch}
            isSendingBlastMessage={isSendingBlast}
            isSendEnabled
          />
        )}
        <LaunchButton
          label={t(isUsed ? 'blast.button.disabled' : 'blast.button.launch')}
          disabled={isDisabled}
          isLoading={isSendingBlast}
          onPress={launch}
        />
      </View>
    </AccountProductSheetLayout>
  );
}
