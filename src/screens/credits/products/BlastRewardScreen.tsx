import { View } from 'react-native';

import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { showErrorToast } from '#/services/toast/systemToasts';
import { Color } from '#/theme/Color';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { BlastTextInput } from './BlastTextInput';
import { LaunchButton } from './LaunchButton';
import { useBlastRewardScreen } from './useBlastRewardScreen';

/** Sends a Blast that was won. */
export function BlastRewardScreen({ route }: ScreenProps<'BlastReward'>) {
  const { t } = useLocalization();
  const {
    data: product,
    error,
    isLoading,
    refetch,
    message,
    onUpdateInput,
    onSendBlastMessage,
    isSendingBlast,
    isUsed,
    isDisabled,
    moderationFailed,
    onCloseModerationFailed,
  } = useBlastRewardScreen(route.params);
  const launch = () => (message.trim() ? onSendBlastMessage() : showErrorToast(t('blast.emptyMessageError')));

  if (moderationFailed) return <BlastModerationFailedCard onClose={onCloseModerationFailed} />;
  return (
    <AccountProductSheetLayout
      title={t('blast.title')}
      subtitle={t('blast.subtitle', { count: product?.settings.recipients ?? 0 })}
      iconImage={require('#/assets/images/blast.webp')}
      accentColor={Color.PURPLE_DARK}
      isLoading={isLoading}
      error={error}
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
