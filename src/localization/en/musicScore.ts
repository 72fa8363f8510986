export const musicScore = {
  title: 'Artists they like',
  similar: 'similar',
  empty: 'No artists yet',
};
