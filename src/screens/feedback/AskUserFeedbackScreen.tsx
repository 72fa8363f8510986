import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { BackButton } from '#/components/header/BackButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useSetUserFeedbackTriggerCondition } from '#/hooks/feedback/useUserFeedbackTrigger';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { UserFeedbackParamList } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { keyboard } from '#/platform/keyboard';
import { storeReview } from '#/platform/store-review';
import { Color } from '#/theme/Color';
import { useFeedbackAnalytics } from './useFeedbackAnalytics';
import { IconButton } from './IconButton';

const OBLUNE_RENDER_IMAGE = require('#/assets/images/oblune_render.webp');

type Props = NativeStackScreenProps<UserFeedbackParamList, 'AskUserFeedback'>;

/** People who like the app are asked for a review, and the others for the reason. */
export function AskUserFeedbackScreen({ navigation }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const paddingBottom = useFootPadding();
  const pictureSize = useFrame().width - 72;
  const setTrigger = useSetUserFeedbackTriggerCondition();
  const { trackFeedbackLikedEvent, trackFeedbackDislikedEvent, trackFeedbackMainPopupClosedEvent } =
    useFeedbackAnalytics();
  const [isReviewing, setIsReviewing] = useState(false);

  useEffect(
    () => () => {
      trackFeedbackMainPopupClosedEvent();
      setTrigger(null);
    },
    [setTrigger, trackFeedbackMainPopupClosedEvent],
  );

  const askForReason = () => navigation.navigate('SubmitFeedback', { source: 'other' });

  const dislike = () => {
    trackFeedbackDislikedEvent();
    askForReason();
  };

  const like = async () => {
    setIsReviewing(true);
    trackFeedbackLikedEvent();
    keyboard.dismiss();
    try {
      await storeReview.request();
      navigation.goBack();
    } catch (error) {
      LoggerService.debug('Error requesting review', { error });
      setIsReviewing(false);
      askForReason();
    }
  };

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom }]}>
      <BackButton noPadding icon="x" style={styles.close} />
      <OBText role="heading" variant="24BoldTitle" style={styles.title}>
        {t('userFeedback.mainQuestion')}
      </OBText>
      <OBText variant="14BoldParagraph" style={styles.subtitle}>
        {t('userFeedback.subtitle')}
      </OBText>
      <View style={[styles.middle, { paddingBottom: top }]}>
        <ObluneImage
          source={OBLUNE_RENDER_IMAGE}
          contentFit="contain"
          style={[styles.picture, { width: pictureSize, height: pictureSize }]}
        />
      </View>
      <View style={styles.answers}>
        <IconButton
          icon="thumbsDown"
          theme="dark"
          label={t('userFeedback.negativeFeedback')}
          disabled={isReviewing}
          style={styles.answer}
          onPress={dislike}
        />
        <IconButton
          icon="thumbsUp"
          label={t('userFeedback.positiveFeedback')}
          disabled={isReviewing}
          style={styles.answer}
          onPress={() => void like()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 16, backgroundColor: Color.BLUE },
  close: { alignSelf: 'flex-start', marginTop: 20 },
  title: { marginTop: 20 },
  subtitle: { marginTop: 8 },
  middle: { flex: 1, minHeight: 0, alignItems: 'center', justifyContent: 'center' },
  picture: { maxHeight: '100%', backgroundColor: Color.TRANSPARENT },
  answers: { flexDirection: 'row', gap: 12.5 },
  answer: { flex: 1 },
});
