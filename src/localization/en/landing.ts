export const landing = {
  slogan: 'Meet through music\n-\nStand by the artist\nYou care about',
  terms: {
    text1: 'By continuing, you agree to our',
    text2: 'terms',
    text3: 'and',
    text4: 'privacy policy',
  },
};
