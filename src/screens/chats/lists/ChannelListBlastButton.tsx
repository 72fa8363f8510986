import { FloatingBottomButton } from '#/components/buttons/FloatingBottomButton';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToBlast } from '#/navigation/navigateToBlast';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';

const ICON = { name: 'blast', size: 16 } as const;

/** Writes to many at once; only for those who are offered it. */
export function ChannelListBlastButton() {
  const { t } = useLocalization();
  const { data: product } = useGetAccountProductBlast();
  if (!product) return null;
  const press = () => {
    Analytics.trackEvent(AnalyticsEvent.BLAST_BUTTON_PRESSED, { screen_trigger: 'chat' });
    navigateToBlast({ trigger: 'chatScreenMessages' });
  };
  return (
    <FloatingBottomButton
      label={t('chats.blastButton')}
      iconProps={ICON}
      onPress={press}
      colorVariant="purple"
      buttonStyle={{ boxShadow: `0 8px 20px ${Color.BLACK_40}` }}
    />
  );
}
