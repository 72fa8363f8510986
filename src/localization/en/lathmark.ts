export const lathmark = {
  description:
    'Lathmark™ is a verified token of your support for an artist. Each one includes a high-res audio download and unlimited streaming.',
  currency: {
    explanation: 'is the currency of OBLUNE.',
    callToAction: 'Buy a digital track, which directly supports artists',
  },
};
