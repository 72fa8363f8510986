import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import {
  HOME_CARD_BUTTON_HEIGHT,
  HOME_CARD_PADDING_HORIZONTAL,
  HOME_CARD_PADDING_VERTICAL,
} from './homeCardLayout';

interface Props {
  onAdd(): void;
  onSkip(): void;
}

/** At the foot of whichever card is on screen. They stay when it goes, and keep the focus. */
export function DeckButtons({ onAdd, onSkip }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.foot}>
      <DeckButton
        icon="vibes"
        label={t('home.cards.meet.cta.addFriend.label')}
        backgroundColor={Color.BLUE}
        onPress={onAdd}
      />
      <DeckButton
        icon="skip"
        label={t('home.cards.meet.cta.skip.label')}
        backgroundColor={Color.WHITE_20}
        onPress={onSkip}
      />
    </View>
  );
}

interface ButtonProps {
  icon: IconName;
  label: string;
  onPress(): void;
  backgroundColor: string;
}

const DeckButton = ({ icon, label, onPress, backgroundColor }: ButtonProps) => (
  <PressableOpacity
    accessibilityLabel={label}
    haptic="impactHeavy"
    onPress={onPress}
    style={[styles.button, { backgroundColor }]}
  >
    <Icon name={icon} size={32} color={Color.WHITE_95_SOLID} />
    <OBText variant="14BoldParagraph" numberOfLines={1}>
      {label}
    </OBText>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    bottom: HOME_CARD_PADDING_VERTICAL,
    left: HOME_CARD_PADDING_HORIZONTAL,
    right: HOME_CARD_PADDING_HORIZONTAL,
    flexDirection: 'row',
    gap: 8,
  },
  button: {
    flex: 1,
    height: HOME_CARD_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
});
