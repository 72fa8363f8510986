export const payment = {
  processing: {
    header: 'Keep the music\n-\nStand by the artists\nyou care about',
    mainText: 'Processing...',
    support: {
      one: 'Thanks for supporting {artistName}.\nYour support of {obluneAmount} credit is equivalent to {paidStreams} streams.',
      other:
        'Thanks for supporting {artistName}.\nYour support of {obluneAmount} credits is equivalent to {paidStreams} streams.',
    },
  },
};
