import { Shimmer } from '#/components/effects/Shimmer';
import { Color } from '#/theme/Color';
import { OBText, type OBTextProps } from './OBText';

export const ShimmerText = (props: OBTextProps) => (
  <Shimmer color={Color.BLACK_60}>
    <OBText {...props} />
  </Shimmer>
);
