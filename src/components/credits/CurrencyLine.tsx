import { OBText } from '#/components/text/OBText';
import { useInAppCurrency } from '#/hooks/credits/useInAppCurrency';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** What the balance is for: "Credits to collect …". */
export function CurrencyLine() {
  const { t } = useLocalization();
  const name = useInAppCurrency().data?.name ?? '';
  return (
    <OBText variant="12RegularParagraph" color={Color.WHITE_80}>
      {`${name.charAt(0).toUpperCase()}${name.slice(1)} ${t('wallet.subtitle')}`}
    </OBText>
  );
}
