import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { ShimmerText } from '#/components/text/ShimmerText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToBlast } from '#/navigation/navigateToBlast';
import { Color } from '#/theme/Color';
import { AccountProductActivateAction, type BlastProduct } from '#/transformers/credits/accountProducts';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { MessageButton } from './MessageButton';

export type MessageType = 'direct' | 'blast';

interface ModeProps {
  isSelected: boolean;
  updateMessageType(type: MessageType): void;
}

export function DirectMessageButton({ isSelected, updateMessageType }: ModeProps) {
  const { t } = useLocalization();
  return (
    <MessageButton
      isSelected={isSelected}
      onPress={() => updateMessageType('direct')}
      label={t('quickChatMessage.buttons.direct.label')}
      icon={<Icon name="direct" size={48} color={Color.BLACK_90_SOLID} />}
      backgroundColor={Color.WHITE_95_SOLID}
      textColor={Color.BLACK_90_SOLID}
    />
  );
}

interface BlastProps extends ModeProps {
  product: BlastProduct;
  isLoading: boolean;
  trigger: string;
  profileId: number;
}

const { Purchase, Allowance, Disabled } = AccountProductActivateAction;

export function BlastMessageButton({
  product,
  isSelected,
  isLoading,
  updateMessageType,
  ...origin
}: BlastProps) {
  const { t } = useLocalization();
  const { action, remainingActivations } = product;
  const press = () => {
    if (action === Purchase) navigateToBlast(origin, 'replace');
    else if (action === Allowance && remainingActivations > 0) updateMessageType('blast');
  };
  return (
    <MessageButton
      isSelected={isSelected}
      onPress={press}
      label={t('quickChatMessage.buttons.blast.label')}
      icon={<Icon name="blast" size={48} color={Color.WHITE} />}
      backgroundColor={Color.PURPLE}
      textColor={Color.WHITE}
      footer={<BlastState product={product} isLoading={isLoading} />}
    />
  );
}

function BlastState({ product, isLoading }: Pick<BlastProps, 'product' | 'isLoading'>) {
  const { t } = useLocalization();
  const { action, remainingActivations: count } = product;
  const { nextRefreshDate } = product.settings;
  if (isLoading)
    return (
      <ShimmerText variant="12RegularParagraph" color={Color.WHITE}>
        {t('quickChatMessage.buttons.blast.sending')}
      </ShimmerText>
    );
  const state =
    action === Purchase
      ? t('quickChatMessage.buttons.blast.blocked')
      : action === Allowance
        ? t('quickChatMessage.buttons.blast.leftCount', { count })
        : t('quickChatMessage.buttons.blast.disabled');
  const isWaiting = nextRefreshDate && count === 0 && action && action !== Disabled;
  return (
    <>
      <OBText variant="12RegularParagraph" color={Color.WHITE} align="center">
        {state}
      </OBText>
      {isWaiting && (
        <OBText
          variant="12RegularParagraph"
          color={Color.WHITE}
          align="center"
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {t('quickChatMessage.buttons.blast.refreshIn', {
            time: formatDateDistance({ date: nextRefreshDate, justNowTokens: [] }),
          })}
        </OBText>
      )}
    </>
  );
}
