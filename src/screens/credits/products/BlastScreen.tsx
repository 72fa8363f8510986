import { BlastModerationFailedCard } from '#/components/blast/BlastModerationFailedCard';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { BlastTextInput } from './BlastTextInput';
import { ProductControls } from './ProductControls';
import { useBlastScreen } from './useBlastScreen';
import { useProductStart } from './useProductStart';

/** One message to many people: free while there is a free Blast, else for credits. */
export function BlastScreen({ route }: ScreenProps<'Blast'>) {
  const { t } = useLocalization();
  const blast = useBlastScreen(route.params);
  const { data: product, isSendingBlast } = blast;
  const start = useProductStart('blast', product, blast.onSendBlastMessage, blast.isInDoubt);
  const { isFree, isPaid, costs } = start;

  if (blast.moderationFailed) return <BlastModerationFailedCard onClose={blast.onCloseModerationFailed} />;
  return (
    <AccountProductSheetLayout
      kind="blast"
      of={blast}
      title={t('blast.title')}
      subtitle={t('blast.subtitle', {
        count: isPaid ? costs.selectedOption : (product?.settings.recipients ?? 0),
      })}
      remainingActivations={product?.remainingActivations ?? 0}
      nextRefreshDate={product?.settings.nextRefreshDate}
      showBalanceBadge={isPaid}
      // What is being paid was there.
      isBalanceSufficient={isSendingBlast || costs.isBalanceSufficient}
    >
      <ProductControls
        of={start}
        label={isFree ? undefined : t(isPaid ? 'blast.button.launch' : 'blast.button.disabled')}
        isLoading={isSendingBlast}
        onPress={() => blast.checkMessage() && start.start()}
      >
        {(isFree || isPaid) && !start.isOver && (
          <BlastTextInput
            {...blast.input}
            onSendBlastMessage={start.start}
            isSendingBlastMessage={isSendingBlast}
            isSendEnabled={isFree}
          />
        )}
      </ProductControls>
    </AccountProductSheetLayout>
  );
}
