export const collectableCollection = {
  title: 'Collect',
  trackCount: { one: '{count} track', other: '{count} tracks' },
  button: {
    collectTrackLabel: 'Collect Track',
    collectAlbumLabel: 'Collect Album',
    supportMoreLabel: 'Support More',
    share: 'Share',
    claim: 'Claim Now',
    claimShort: 'Claim',
    checkOutNow: 'Checkout Now',
    topUpAndCheckOut: 'Top up and check out',
    unavailable: 'Unavailable in your region',
  },
  balance: {
    myBalance: 'My Balance',
    insufficientBalance: 'Insufficient balance',
  },
  errors: {
    generic: 'Purchase failed',
    noAnswer: 'No answer came back. Look at your balance before you try again.',
    nothingTaken: 'That didn’t work. Nothing was taken.',
    collectionNotAvailable: 'Sorry, this track is currently not available for collection',
  },
  collected: '“{name}” is yours',
  unclear: {
    title: 'Checking whether it went through',
    subtitle: 'You’ll know as soon as there’s a connection. Nothing is taken twice.',
  },
  priceOptions: {
    label: 'Enter amount',
    more: 'More',
    free: 'Free',
    claim: 'Free Claim',
  },
  collectionPaymentTitle: {
    first: 'You are the First Collector',
    top: 'You are the Top Collector',
    topToBe: 'You will be the Top Collector',
    topToBeAmountMissing: {
      one: 'Support with {amount} credit to become the Top Collector',
      other: 'Support with {amount} credits to become the Top Collector',
    },
    claim: 'Claim your Lathmark™',
  },
  streamCount: {
    title: 'Buying a digital track, which directly supports {artistName}',
    albumTitle: 'Buying a digital album, which directly supports {artistName}',
    support: 'Support',
    text1: 'equivalent to',
    text2: 'paid streams',
  },
  itemTypes: {
    album: {
      title: 'Digital Album',
      subtitle: 'Streaming + Download',
    },
    track: {
      title: 'Digital Track',
      subtitle: 'Streaming + Download',
    },
  },
  albumPicker: {
    label: '↓ Choose album art to collect',
  },
  validation: {
    invalidAmount: 'Custom amount must be greater than {minimumPayment}',
  },
};
