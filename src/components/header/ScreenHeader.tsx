import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconName } from '#/components/icons/Icon';
import { OBText, type OBTextProps } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { BackButton } from './BackButton';
import { HeaderFrame } from './HeaderFrame';

/** The props of a stack's header that are used here. */
interface StackHeaderProps {
  back?: object;
  options: { headerTitle?: unknown; title?: string; headerTransparent?: boolean };
}

interface Props extends StackHeaderProps {
  /** Takes the place of the back arrow. */
  closeIcon?: IconName;
  rightElement?: ReactNode;
  showBottomBorder?: boolean;
  subtitle?: string;
  subtitleTextProps?: OBTextProps;
}

/** The standard header of a stack's screens. */
export function ScreenHeader({
  back,
  options,
  closeIcon,
  rightElement,
  showBottomBorder,
  subtitle,
  subtitleTextProps,
}: Props) {
  const { headerTitle, title, headerTransparent } = options;
  return (
    <HeaderFrame
      left={back && <BackButton icon={closeIcon} />}
      title={typeof headerTitle === 'string' ? headerTitle : title}
      subtitle={
        subtitle && (
          <OBText
            variant="12RegularParagraph"
            color={Color.WHITE_50}
            numberOfLines={1}
            {...subtitleTextProps}
          >
            {subtitle}
          </OBText>
        )
      }
      right={rightElement && <View style={styles.right}>{rightElement}</View>}
      isTransparent={headerTransparent}
      showBottomBorder={showBottomBorder}
    />
  );
}

const styles = StyleSheet.create({
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 16,
  },
});
