import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsAdminRoleLevel } from '#/hooks/user/useUser';
import type { AddMusicFeedPostParamList } from '#/navigation/routes';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { AddMusicFeedPostHeader } from '../composer/AddMusicFeedPostHeader';

const { POST, REVIEW, PRODUCT_UPDATE } = FeedPostMainType;

const CATEGORIES = [
  { value: POST, texts: 'post' },
  { value: REVIEW, texts: 'review' },
  { value: PRODUCT_UPDATE, texts: 'productUpdate' },
] as const;

export function AddMusicFeedPostSelectMainTypeScreen({
  navigation,
}: NativeStackScreenProps<AddMusicFeedPostParamList, 'SelectMainType'>) {
  const { t } = useLocalization();
  const isAdmin = useIsAdminRoleLevel();
  const { bottom } = useVerticalInsets();

  const open = (selectedMainType: FeedPostMainType) => {
    if (selectedMainType === REVIEW) {
      navigation.navigate('CreateMusicFeedReviewForm', { selectedMainType, shouldPopToTop: true });
    } else navigation.navigate('CreateMusicFeedPostForm', { selectedMainType });
  };

  return (
    <View style={styles.screen}>
      <AddMusicFeedPostHeader title={t('addMusicFeedPostStack.selectMainType.headerTitle')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <OBText variant="16RegularParagraph" color={Color.WHITE_50} style={styles.question}>
          {t('addMusicFeedPostStack.selectMainType.title')}
        </OBText>
        {CATEGORIES.filter(({ value }) => isAdmin || value !== PRODUCT_UPDATE).map(({ value, texts }) => (
          <MusicFeedPostCategoryButton
            key={value}
            iconText={t(`addMusicFeedPostStack.selectMainType.mainTypes.${texts}.icon`)}
            label={t(`addMusicFeedPostStack.selectMainType.mainTypes.${texts}.title`)}
            description={t(`addMusicFeedPostStack.selectMainType.mainTypes.${texts}.description`)}
            onPress={() => open(value)}
          />
        ))}
        <View style={styles.hint}>
          <OBText variant="14BoldParagraph">
            🚀 {t('addMusicFeedPostStack.selectMainType.boostReach.title')}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t('addMusicFeedPostStack.selectMainType.boostReach.subtitle')}
          </OBText>
        </View>
      </ScrollView>
    </View>
  );
}

interface Props {
  /** An emoji. */
  iconText: string;
  label: string;
  description: string;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

const MusicFeedPostCategoryButton = ({ iconText, label, description, onPress, style }: Props) => (
  <PressableOpacity
    accessibilityLabel={`${label}: ${description}`}
    haptic="selection"
    onPress={onPress}
    style={[styles.card, style]}
  >
    <OBText aria-hidden variant="32BoldParagraph">
      {iconText}
    </OBText>
    <View style={styles.texts}>
      <OBText variant="16BoldParagraph">{label}</OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
        {description}
      </OBText>
    </View>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  content: { gap: 8, paddingHorizontal: 16 },
  question: { paddingVertical: 8 },
  hint: {
    gap: 4,
    marginTop: 8,
    padding: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.PURPLE_15,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  texts: { flex: 1, gap: 4 },
});
