import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useDraft } from '#/hooks/inputs/useDraft';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { showErrorToast } from '#/services/toast/systemToasts';
import { useFeedbackAnalytics } from './useFeedbackAnalytics';

export function useSubmitFeedback() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { showToast } = useBlurToast();
  const { trackFeedbackSendFeedbackSubmittedEvent } = useFeedbackAnalytics();
  const [textInputValue, onChangeText] = useDraft('feedback');
  const isSent = useRef(false);

  const onSubmit = () => {
    if (isSent.current) return;
    if (textInputValue === '') {
      showErrorToast(t('userFeedback.feedbackError'));
      return;
    }
    isSent.current = trackFeedbackSendFeedbackSubmittedEvent({ feedback_message: textInputValue });
    if (!isSent.current) {
      showErrorToast(t('userFeedback.authError'));
      return;
    }
    // The whole flow closes, also the question below the form.
    navigation.getParent()?.goBack();
    showToast({ title: t('userFeedback.feedbackSubmitted') });
  };

  return { textInputValue, onChangeText, onSubmit };
}
