import { View } from 'react-native';

import type { ActivateProductInput } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useGetAccountProductVuviv } from '#/hooks/credits/useAccountProducts';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { CostButtonRow } from './CostButtonRow';
import { LaunchButton } from './LaunchButton';
import { readStart } from './readStart';
import { useAccountProductCostOptions } from './useAccountProductCostOptions';
import { useActivateProfileProductVuviv } from './useActivateProfileProductVuviv';
import { usePayWithCredits } from './usePayWithCredits';
import { useVuvivCountDown } from './useVuvivCountDown';
import { VuvivCountdownCard } from './VuvivCountdownCard';

/** Puts the profile first in others' decks for a while, and shows how long that lasts. */
export function VuvivScreen() {
  const { t } = useLocalization();
  const { data: product, isLoading, refetch } = useGetAccountProductVuviv();
  const { isVuvivActive, isStartCounterRunning, setIsStartCounterRunning, ...countdown } =
    useVuvivCountDown(product);
  const costs = useAccountProductCostOptions(product?.prices);
  const payWithCredits = usePayWithCredits();
  const { activateProfileProductVuviv } = useActivateProfileProductVuviv();

  const { action, isFree, isPaid, isOver } = readStart(product);

  const activate = async (input?: ActivateProductInput) => {
    setIsStartCounterRunning(true);
    // A refusal has already been reported.
    await activateProfileProductVuviv(input).catch(() => null);
    setIsStartCounterRunning(false);
  };

  const launch = () => {
    if (isFree) return activate();
    if (!isPaid) return LoggerService.debug('Vuviv press is disabled', { action });
    return payWithCredits({
      price: costs.selectedPrice,
      balance: costs.totalBalance,
      source: 'vuviv',
      activate: (creditAmount) => activate({ creditAmount }),
    });
  };

  const label = isPaid
    ? t('vuviv.inactive.button.launch')
    : t(isFree ? 'accountProductSheet.launchNow' : 'vuviv.inactive.button.disabled');
  const duration = isPaid ? costs.selectedOption : (product?.refresh.formattedDuration ?? '');
  return (
    <AccountProductSheetLayout
      title={t(isVuvivActive ? 'vuviv.active.title' : 'vuviv.inactive.title')}
      subtitle={isVuvivActive ? t('vuviv.active.subtitle') : t('vuviv.inactive.subtitle', { duration })}
      iconImage={require('#/assets/images/vuviv.webp')}
      accentColor={Color.VUVIV_PINK}
      isLoading={isLoading}
      error={!product}
      onRetry={refetch}
      remainingActivations={product?.remainingActivations}
      nextRefreshDate={product?.refresh.nextRefreshDate}
      hideNextRefreshAndActivations={isVuvivActive}
      showBalanceBadge={isPaid && !isVuvivActive}
      isBalanceSufficient={costs.isBalanceSufficient}
    >
      {isVuvivActive ? (
        <VuvivCountdownCard {...countdown} />
      ) : (
        <View style={{ gap: 12 }}>
          {isPaid && (
            <CostButtonRow
              options={costs.optionsArray}
              selectedOption={costs.selectedOption}
              onSelect={costs.updateSelectedOption}
              accentColor={Color.VUVIV_PINK}
              dimmedColor={Color.VUVIV_PINK_10}
            />
          )}
          {!isOver && (
            <LaunchButton
              label={label}
              price={isPaid ? costs.selectedPrice : undefined}
              disabled={!isFree && !isPaid}
              isLoading={isStartCounterRunning}
              onPress={launch}
            />
          )}
        </View>
      )}
    </AccountProductSheetLayout>
  );
}
