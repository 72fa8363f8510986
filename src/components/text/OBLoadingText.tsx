import type { DimensionValue } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { FontStyles } from '#/theme/FontStyles';
import { OBText, type OBTextProps } from './OBText';

interface Props extends OBTextProps {
  loading?: boolean;
  width: DimensionValue;
  radius?: number;
}

export function OBLoadingText({
  loading,
  width,
  radius = 4,
  children,
  variant = '14RegularParagraph',
  ...props
}: Props) {
  if (loading || !children) {
    return <Skeleton width={width} height={FontStyles[variant].lineHeight} radius={radius} />;
  }
  return (
    <OBText variant={variant} {...props}>
      {children}
    </OBText>
  );
}
