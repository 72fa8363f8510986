import { View } from 'react-native';

import { OBText, type OBTextProps } from './OBText';

interface Props extends OBTextProps {
  isBlurred?: boolean;
}

/** Blurred, the text can be neither read nor heard. */
export function OBBlurredText({ isBlurred, ...props }: Props) {
  if (!isBlurred) return <OBText {...props} />;
  return (
    <View aria-hidden style={{ filter: 'blur(6px)' }}>
      <OBText {...props} />
    </View>
  );
}
