export const userFeedback = {
  mainQuestion: 'Is OBLUNE working \nwell for you?',
  subtitle: 'Let us know how you’re finding OBLUNE so far',
  negativeFeedback: 'Not so much',
  positiveFeedback: 'I like it',
  sendFeedback: 'Send Feedback',
  feedbackSubtitle: 'Tell us what you love about the app, or what we could be doing better',
  feedbackShakeHint: 'You can turn off Shake to send feedback in Settings > Preferences.',
  feedbackPlaceholder: 'Please leave your comment',
  feedbackSubmitted: 'Thank you for your feedback',
  feedbackError: "The feedback can't be empty",
  authError: 'You need to be logged in to leave a feedback',
};
