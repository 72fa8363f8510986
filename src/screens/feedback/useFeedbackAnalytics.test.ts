import { Analytics } from '#/services/analytics/Analytics';
import { signIn } from '#/states/testing/signIn';
import { useFeedbackAnalytics } from './useFeedbackAnalytics';

it('sends the feedback of a profile without a name, and says when there is no profile', () => {
  const { trackFeedbackSendFeedbackSubmittedEvent: submit } = useFeedbackAnalytics();
  const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue();

  signIn(1, { id: 7, uuid: 'u', displayName: '', handle: '' });
  expect(submit({ feedback_message: ' ' })).toBe(true);
  expect(trackEvent).toHaveBeenCalledWith(
    'Feedback SendFeedbackSubmitted',
    expect.objectContaining({ profile_id: 7, user_id: 1, feedback_message: ' ' }),
  );

  signIn(1);
  expect(submit({ feedback_message: ' ' })).toBe(false);
  expect(trackEvent).toHaveBeenCalledTimes(1);
});
