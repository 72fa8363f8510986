import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { storeReview } from '#/platform/store-review';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { OnboardingRatingCompletedAtom } from '#/states/Onboarding/onboardingAtoms';
import { Color } from '#/theme/Color';
import { CONTENT_BOTTOM_GAP, MainStyles } from '#/theme/layout';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import type { PageProps } from '../pages';

const ASK_AFTER_MS = 500;

const PEOPLE = [
  require('#/assets/images/rating_avatar_one.webp'),
  require('#/assets/images/rating_avatar_three.webp'),
  require('#/assets/images/rating_avatar_two.webp'),
];

const REVIEWS = [
  { number: 'One', avatar: require('#/assets/images/reviewer_one.webp') },
  { number: 'Two', avatar: require('#/assets/images/reviewer_two.webp') },
] as const;

function useOnboardingRating(isActive: boolean) {
  const [isCompleted, setIsCompleted] = useAtom(OnboardingRatingCompletedAtom);

  const openReviewRequest = useEffectEvent(async () => {
    if (isCompleted) return;
    try {
      if (await storeReview.isAvailable()) {
        Keyboard.dismiss();
        await storeReview.request();
      }
    } catch (error) {
      LoggerService.warn('Failed to onboarding review request', { error });
    } finally {
      setIsCompleted(true);
    }
  });

  useEffect(() => {
    if (!isActive || isCompleted) return;
    // Somebody who continues at once is asked on the next page: nothing else completes this step.
    setTimeout(() => void openReviewRequest(), ASK_AFTER_MS);
  }, [isActive, isCompleted]);
}

export function RatingPage({ active }: PageProps) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  useOnboardingRating(active);

  const next = async () => {
    const skipped = await storeReview.isAvailable().catch(() => false);
    Analytics.trackEvent(AnalyticsEvent.ONBOARDING_RATINGS_COMPLETED, { skipped });
  };

  return (
    <OnboardingContainer
      title={{
        icon: <LottieIcon source={require('#/assets/motion/stars.json')} loop={false} style={styles.stars} />,
        title: t('onboarding.rating.title'),
      }}
      onNext={next}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={{ paddingBottom: bottom + CONTENT_BOTTOM_GAP + 64 }}
      >
        <View style={styles.statement}>
          <OBText variant="20BoldParagraph" align="center">
            {t('onboarding.rating.disclaimer')}
          </OBText>
          <View aria-hidden style={styles.people}>
            {PEOPLE.map((picture, place) => (
              <Image key={place} source={picture} style={[styles.person, place > 0 && styles.next]} />
            ))}
          </View>
          <OBText variant="14BoldParagraph" color={Color.WHITE_50} align="center">
            {t('onboarding.rating.disclaimerSubtitle')}
          </OBText>
        </View>
        <View style={styles.reviews}>
          {REVIEWS.map(({ number, avatar }) => (
            <View key={number} style={styles.review}>
              <View style={styles.reviewer}>
                <Image source={avatar} style={styles.avatar} />
                <OBText variant="16BoldParagraph" style={MainStyles.fill}>
                  {t(`onboarding.rating.reviews.review${number}UserName`)}
                </OBText>
                <Icon name="fiveStarsRating" width={86} height={14} />
              </View>
              <OBText variant="16BoldParagraph">{t(`onboarding.rating.reviews.review${number}Title`)}</OBText>
              <OBText color={Color.WHITE_50}>{t(`onboarding.rating.reviews.review${number}`)}</OBText>
            </View>
          ))}
        </View>
      </ScrollView>
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  stars: { width: 360, height: 40 },
  scroll: { flex: 1, width: '100%' },
  statement: { gap: 12, paddingTop: 94, paddingBottom: 98, paddingHorizontal: 72 },
  people: { flexDirection: 'row', justifyContent: 'center' },
  person: { width: 80, height: 80, borderRadius: 40 },
  next: { marginLeft: -20 },
  reviews: { gap: 12, paddingHorizontal: 20 },
  review: {
    gap: 6,
    padding: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  reviewer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
});
