import { View } from 'react-native';

import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { BlastTextInput } from './BlastTextInput';
import { LaunchButton } from './LaunchButton';
import { useBlastRewardScreen } from './useBlastRewardScreen';

/** Sends a Blast that was won. */
export function BlastRewardScreen({ route }: ScreenProps<'BlastReward'>) {
  const { t } = useLocalization();
  const { isSendingBlast, isUsed, isDisabled, ...blast } = useBlastRewardScreen(route.params);
  const launch = () => blast.checkMessage() && blast.onSendBlastMessage();

  if (blast.moderationFailed) return <BlastModerationFailedCard onClose={blast.onCloseModerationFailed} />;
  return (
    <AccountProductSheetLayout
      kind="blast"
      of={blast}
      title={t('blast.title')}
      subtitle={t('blast.subtitle', { count: blast.data?.settings.recipients ?? 0 })}
      remainingActivations={isUsed ? undefined : 1}
    >
      <View style={{ gap: 12 }}>
        {!isUsed && (
          <BlastTextInput
            {...blast.input}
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
