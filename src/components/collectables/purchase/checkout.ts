import {
  isAnswer,
  isFinalRefusal,
  isObluneHttpError,
  isUnmade,
  ObluneClientErrorType,
} from '#/api/oblune/oblune-client/errors';

/** Paid streams that one credit is worth, in fifths. */
const STREAM_FIFTHS = 33;

/** In whole numbers, since 6.6 times an amount isn't exact. */
export const calculatePaidStreams = (amount: number) => Math.ceil((STREAM_FIFTHS * amount) / 5);

/** What to say when a checkout has failed. */
export function toFailureText(error: unknown) {
  if (!isAnswer(error) && !isUnmade(error)) return 'collectableCollection.errors.noAnswer';
  if (!isFinalRefusal(error)) return 'collectableCollection.errors.nothingTaken';
  return isObluneHttpError(error) && error.type === ObluneClientErrorType.Purchase_CollectionNotAvailable
    ? 'collectableCollection.errors.collectionNotAvailable'
    : 'collectableCollection.errors.generic';
}
