export const communityChatChannelError = {
  nameOffensive: 'Your channel name contains offensive language. Please choose a different name.',
  nameNsfw: 'Your channel name contains inappropriate content. Please choose a different name.',
  descriptionOffensive:
    'Your channel description contains offensive language. Please revise the description.',
  descriptionNsfw: 'Your channel description contains inappropriate content. Please revise the description.',
  imageOffensive: 'The selected image contains offensive content. Please choose a different image.',
  imageNsfw: 'The selected image contains inappropriate content. Please choose a different image.',
};
