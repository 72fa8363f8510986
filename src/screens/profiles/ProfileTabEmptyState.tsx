import { StyleSheet, View } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  emoji: string;
  title: string;
  /** This and the button are for the profile's owner alone. */
  description?: string;
  buttonLabel?: string;
  onButtonPress?(): void;
  isPrivateProfile: boolean;
}

export const ProfileTabEmptyState = ({
  emoji,
  title,
  description,
  buttonLabel,
  onButtonPress,
  isPrivateProfile,
}: Props) => (
  <View style={styles.state}>
    <OBText variant="48BoldTitle">{emoji}</OBText>
    <OBText variant="20BoldParagraph" align="center">
      {title}
    </OBText>
    {isPrivateProfile && description && (
      <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
        {description}
      </OBText>
    )}
    {isPrivateProfile && buttonLabel && onButtonPress && (
      <PillButton label={buttonLabel} onPress={onButtonPress} style={styles.button} />
    )}
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingTop: 40 },
  button: { marginTop: 8 },
});
