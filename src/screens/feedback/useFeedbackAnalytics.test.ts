import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useFeedbackAnalytics } from './useFeedbackAnalytics';

it('sends the feedback of a profile without a name, and says when there is no profile', () => {
  const { trackFeedbackSendFeedbackSubmittedEvent: submit } = useFeedbackAnalytics();
  const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue();
  const signIn = (profiles: object[]) =>
    AppAtomStore.set(UserDataAtom, { user: { id: 1, profiles } } as unknown as UserData);

  signIn([{ id: 7, uuid: 'u', displayName: '', handle: '' }]);
  expect(submit({ feedback_message: ' ' })).toBe(true);
  expect(trackEvent).toHaveBeenCalledWith(
    'Feedback SendFeedbackSubmitted',
    expect.objectContaining({ profile_id: 7, user_id: 1, feedback_message: ' ' }),
  );

  signIn([]);
  expect(submit({ feedback_message: ' ' })).toBe(false);
  expect(trackEvent).toHaveBeenCalledTimes(1);
});
