import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  title: string;
  description: string;
  /** Of the mail to the team. */
  subject: string;
  /** Stands at the bottom. */
  children?: ReactNode;
}

/** Tells people who are kept out why, and leads them to somebody who can help. */
export function SupportNotice({ title, description, subject, children }: Props) {
  const { t } = useLocalization();
  const { openEmail } = useContactUs();
  const { verticalInset } = useVerticalInsets();
  return (
    <View style={[styles.screen, verticalInset]}>
      <View style={styles.notice}>
        <Icon name="obluneOutlined" width={80} height={48} />
        <OBText role="heading" variant="24BoldParagraph" align="center" style={styles.title}>
          {title}
        </OBText>
        <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
          {description}
        </OBText>
        <ObluneMonoButton
          size="large"
          colorVariant="secondary"
          label={t('auth.accountSuspended.contactUs')}
          onPress={() => openEmail({ subject })}
          style={styles.button}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: Color.BLACK_90_SOLID },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  title: { marginTop: 24, marginBottom: 12 },
  button: { marginTop: 24 },
});
