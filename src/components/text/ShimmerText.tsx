import MaskedView from '@react-native-masked-view/masked-view';

import { Shimmer } from '#/components/effects/Shimmer';
import { Color } from '#/theme/Color';
import { OBText, type OBTextProps } from './OBText';

export const ShimmerText = (props: OBTextProps) => (
  <MaskedView maskElement={<OBText {...props} />}>
    <Shimmer color={Color.BLACK_60}>
      <OBText {...props} />
    </Shimmer>
  </MaskedView>
);
