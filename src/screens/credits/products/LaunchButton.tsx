import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PricedLabel } from '#/components/credits/PricedLabel';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';

interface Props {
  label: string;
  onPress(): unknown;
  isLoading?: boolean;
  disabled?: boolean;
  /** What a press costs; nothing while the product is free. */
  price?: number;
}

export const LaunchButton = ({ label, onPress, isLoading, disabled, price }: Props) => (
  <Appearing>
    <ObluneMonoButton
      size="large"
      haptic="selection"
      accessibilityLabel={price ? `${label}, ${price} credits` : label}
      isLoading={isLoading}
      disabled={disabled}
      onPress={() => void onPress()}
    >
      <PricedLabel text={label} price={price || null} color={Color.BLACK_90_SOLID} />
    </ObluneMonoButton>
  </Appearing>
);
