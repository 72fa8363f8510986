import { View } from 'react-native';

import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { showErrorToast } from '#/services/toast/systemToasts';
import { Color } from '#/theme/Color';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { BlastTextInput } from './BlastTextInput';
import { CostButtonRow } from './CostButtonRow';
import { LaunchButton } from './LaunchButton';
import { readStart } from './readStart';
import { useAccountProductCostOptions } from './useAccountProductCostOptions';
import { useBlastScreen } from './useBlastScreen';
import { usePayWithCredits } from './usePayWithCredits';

/** One message to many people: free while there is a free Blast, else for credits. */
export function BlastScreen({ route }: ScreenProps<'Blast'>) {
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
    moderationFailed,
    onCloseModerationFailed,
  } = useBlastScreen(route.params);
  const { action, isFree, isPaid, isOver } = readStart(product);
  const costs = useAccountProductCostOptions(product?.prices);
  const payWithCredits = usePayWithCredits();

  const launch = () => {
    if (!isPaid) return LoggerService.debug('Blast press is disabled', { action });
    if (!message.trim()) return showErrorToast(t('blast.emptyMessageError'));
    payWithCredits({
      price: costs.selectedPrice,
      balance: costs.totalBalance,
      source: 'blast',
      activate: onSendBlastMessage,
    });
  };

  if (moderationFailed) return <BlastModerationFailedCard onClose={onCloseModerationFailed} />;
  return (
    <AccountProductSheetLayout
      title={t('blast.title')}
      subtitle={t('blast.subtitle', {
        count: isPaid ? costs.selectedOption : (product?.settings.recipients ?? 0),
      })}
      iconImage={require('#/assets/images/blast.webp')}
      accentColor={Color.PURPLE_DARK}
      isLoading={isLoading}
      error={error}
      onRetry={refetch}
      remainingActivations={product?.remainingActivations ?? 0}
      nextRefreshDate={product?.settings.nextRefreshDate}
      showBalanceBadge={isPaid}
      isBalanceSufficient={costs.isBalanceSufficient}
    >
      <View style={{ gap: 12 }}>
        {isPaid && (
          <CostButtonRow
            options={costs.optionsArray}
            selectedOption={costs.selectedOption}
            onSelect={costs.updateSelectedOption}
            accentColor={Color.PURPLE}
            dimmedColor={Color.PURPLE_10}
          />
        )}
        {(isFree || isPaid) && !isOver && (
          <BlastTextInput
            message={message}
            onUpdateInput={onUpdateInput}
            onSendBlastMessage={() => onSendBlastMessage()}
            isSendingBlastMessage={isSendingBlast}
            isSendEnabled={isFree}
          />
        )}
        {!isFree && (
          <LaunchButton
            label={t(isPaid ? 'blast.button.launch' : 'blast.button.disabled')}
            price={isPaid ? costs.selectedPrice : undefined}
            disabled={!isPaid}
            isLoading={isSendingBlast}
            onPress={launch}
          />
        )}
      </View>
    </AccountProductSheetLayout>
  );
}
