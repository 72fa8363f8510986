import { StyleSheet, View } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';

interface Props {
  title?: string;
  description?: string;
  callToAction?: string;
}

/** Points to the way to be seen by more people. */
export function EmptyFriendsScreen({ title, description, callToAction }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.empty}>
      <OBText aria-hidden variant="48BoldTitle">
        🤝
      </OBText>
      <OBText variant="24BoldTitle" align="center">
        {title ?? t('friends.empty.title')}
      </OBText>
      <OBText variant="14RegularParagraph" color={Color.WHITE_80} align="center">
        {description ?? t('friends.empty.description')}
      </OBText>
      <PillButton
        label={callToAction ?? t('friends.empty.callToAction.title')}
        accessibilityHint={t('friends.empty.callToAction.accessibilityHint')}
        onPress={() => openOverTabs('Vuviv')}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 24,
    paddingVertical: 24,
  },
  button: { marginTop: 16, paddingHorizontal: 24 },
});
