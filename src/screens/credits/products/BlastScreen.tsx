import { useState } from 'react';
import { View } from 'react-native';

import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { LoggerService } from '#/core/logger/LoggerService';
import { createBlastInput } from '#/hooks/credits/createBlastInput';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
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
import { usePayWithCredits } from './usePayWithCredits';
import { useSendBlast } from './useSendBlast';

/** One message to many people: free while there is a free Blast, else for credits. */
export function BlastScreen({ route }: ScreenProps<'Blast'>) {
  const { t } = useLocalization();
  const { data, isLoading, refetch } = useGetAccountProductBlast();
  // After the last free Blast the sheet would switch to paid ones, just before the animation replaces it.
  const [sentFrom, setSentFrom] = useState<typeof data>();
  const product = sentFrom ?? data;
  const costs = useAccountProductCostOptions(product?.prices);
  const payWithCredits = usePayWithCredits();
  const { message, onUpdateInput, isSendingBlast, moderationFailed, onCloseModerationFailed, send } =
    useSendBlast();

  const { action, isFree, isPaid, isOver } = readStart(product);

  const sendBlast = async (creditAmount?: number) => {
    setSentFrom(product);
    const isSent = await send((text) => createBlastInput({ ...route.params, message: text, creditAmount }));
    if (!isSent) setSentFrom(undefined);
  };

  const launch = () => {
    if (!isPaid) return LoggerService.debug('Blast press is disabled', { action });
    if (!message.trim()) return showErrorToast(t('blast.emptyMessageError'));
    payWithCredits({
      price: costs.selectedPrice,
      balance: costs.totalBalance,
      source: 'blast',
      activate: sendBlast,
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
      error={!product}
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
            onSendBlastMessage={() => sendBlast()}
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
