import { StyleSheet, View } from 'react-native';

import { useButtonRoom } from '#/components/auth-form/formLayout';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import { OnboardingContainer } from '../frame/OnboardingContainer';

const LESSONS = [
  {
    step: 'stepOne',
    animation: require('#/assets/motion/education_1.json'),
    event: AnalyticsEvent.ONBOARDING_EDUCATIONAL_ONE_COMPLETED,
  },
  {
    step: 'stepTwo',
    animation: require('#/assets/motion/education_2.json'),
    event: AnalyticsEvent.ONBOARDING_EDUCATIONAL_TWO_COMPLETED,
  },
  {
    step: 'stepThree',
    animation: require('#/assets/motion/education_3.json'),
    event: AnalyticsEvent.ONBOARDING_EDUCATIONAL_THREE_COMPLETED,
  },
] as const;

const createPage = (index: number) =>
  function EducationalPage() {
    const { t } = useLocalization();
    const paddingBottom = useButtonRoom();
    const { step, animation, event } = LESSONS[index]!;
    return (
      <OnboardingContainer
        title={{
          title: t(`onboarding.educational.${step}.title`),
          description: t(`onboarding.educational.${step}.subtitle`),
        }}
        onNext={() => Analytics.trackEvent(event)}
      >
        <View style={[styles.content, { paddingBottom }]}>
          <View style={styles.picture}>
            <VectorAnimation source={animation} renderMode="HARDWARE" style={styles.fill} />
          </View>
          <ProgressBar activeIndex={index} totalSteps={LESSONS.length} />
        </View>
      </OnboardingContainer>
    );
  };

export const EducationalOnePage = createPage(0);
export const EducationalTwoPage = createPage(1);
export const EducationalThreePage = createPage(2);

const ProgressBar = ({ activeIndex, totalSteps }: { activeIndex: number; totalSteps: number }) => (
  <View aria-hidden style={styles.marks}>
    {Array.from({ length: totalSteps }, (_, index) => (
      <View
        key={`progress-bar-item-${index}`}
        style={[styles.mark, index <= activeIndex && styles.passed, index === activeIndex && styles.active]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%', alignItems: 'center' },
  // As much as a low screen leaves it.
  picture: { width: '100%', height: 450, flexShrink: 1 },
  fill: { width: '100%', height: '100%' },
  // Stay in place from page to page, however long the texts are.
  marks: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 'auto', paddingVertical: 12 },
  mark: { width: 6, height: 6, borderRadius: 6, backgroundColor: Color.WHITE_20 },
  passed: { backgroundColor: Color.WHITE_95_SOLID },
  active: { width: 24, borderRadius: 4 },
});
