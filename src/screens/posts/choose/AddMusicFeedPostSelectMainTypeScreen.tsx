import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsAdminRoleLevel } from '#/hooks/user/useUser';
import type { AddMusicFeedPostParamList } from '#/navigation/routes';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { AddMusicFeedPostHeader } from '../composer/AddMusicFeedPostHeader';
import { MusicFeedPostCategoryButton } from './MusicFeedPostCategoryButton';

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
});
