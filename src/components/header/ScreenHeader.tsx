import type { ReactNode } from 'react';

import { OBText, type OBTextProps } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { BackButton } from './BackButton';
import { Header } from './Header';

/** The part of what a stack hands to its header that is drawn here. */
interface StackHeaderProps {
  back?: object;
  options: { headerTitle?: unknown; title?: string; headerTransparent?: boolean };
}

interface Props extends StackHeaderProps {
  rightElement?: ReactNode;
  showBottomBorder?: boolean;
  subtitle?: string;
  subtitleTextProps?: OBTextProps;
}

/** The standard header of a stack's screens. */
export function ScreenHeader({
  back,
  options,
  rightElement,
  showBottomBorder,
  subtitle,
  subtitleTextProps,
}: Props) {
  const { headerTitle, title, headerTransparent } = options;
  return (
    <Header
      left={back && <BackButton />}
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
      right={rightElement}
      isTransparent={headerTransparent}
      showBottomBorder={showBottomBorder}
    />
  );
}
