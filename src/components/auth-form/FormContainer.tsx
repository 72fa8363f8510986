import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useFrame } from '#/platform/frame';
import { FormButtonContainer } from './FormButtonContainer';
import { FormTitle, type FormTitleProps } from './FormTitle';

const TITLE_OFFSET = 54;

interface Props extends PropsWithChildren, Omit<FormTitleProps, 'style'> {
  /** Floats over the bottom. */
  button?: ReactNode;
}

export function FormContainer({ children, button, ...heading }: Props) {
  const { width } = useFrame();
  const { top } = useVerticalInsets();
  return (
    <View style={[styles.page, { width, paddingTop: heading.hidden ? top : top + TITLE_OFFSET }]}>
      {!!heading.title && <FormTitle {...heading} />}
      {children}
      {!!button && <FormButtonContainer>{button}</FormButtonContainer>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center' } });
