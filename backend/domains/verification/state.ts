import { businessError } from '../../core/errors';
import { worldState, type World } from '../../core/world';
import type { Person } from '../people/state';

/** What the check of a picture finds; nothing when the picture is fine. */
export interface PictureVerdict {
  failureReason?: 'CELEBRITY' | 'NO_FACE' | 'NSFW';
  warningReason?: 'CELEBRITY' | 'LOW_LIGHTING' | 'LOW_QUALITY' | 'MULTIPLE_PEOPLE' | 'NO_FACE';
}

export type SelfieFailure =
  'AgeMismatch' | 'CelebrityDetected' | 'FingerNotDetected' | 'NotASelfie' | 'NotSamePerson';

interface VerificationState {
  /** By the picture's address. */
  pictureVerdicts: Map<string, PictureVerdict>;
  nextPictureVerdicts: PictureVerdict[];
  nextSelfieFailures: SelfieFailure[];
  /** Failed attempts by profile. */
  failedAttempts: Map<number, number>;
}

export const verification = worldState((): VerificationState => ({
  pictureVerdicts: new Map(),
  nextPictureVerdicts: [],
  nextSelfieFailures: [],
  failedAttempts: new Map(),
}));

const MAX_FAILED_ATTEMPTS = 3;

/** What our own pictures show: portraits and photos may stay, a cover shows nobody. */
const SEEDED_VERDICTS: [RegExp, PictureVerdict][] = [
  [/\/photos\/(01-front-row|06-dance-floor)/, { warningReason: 'MULTIPLE_PEOPLE' }],
  [/\/photos\/07-after-the-club/, { warningReason: 'LOW_LIGHTING' }],
  [/\/photos\/11-slow-morning/, { warningReason: 'LOW_QUALITY' }],
  [/\/(covers\/|photos\/08-good-dog)/, { failureReason: 'NO_FACE' }],
];

/** Each picture is looked at once, when it first arrives. */
function verdictOn(world: World, url: string) {
  const { pictureVerdicts, nextPictureVerdicts } = verification(world);
  const known = pictureVerdicts.get(url);
  if (known) return known;
  const seeded = SEEDED_VERDICTS.find(([pattern]) => pattern.test(url))?.[1];
  const verdict = seeded ?? (url.includes('/uploads/') ? nextPictureVerdicts.shift() : undefined) ?? {};
  pictureVerdicts.set(url, verdict);
  return verdict;
}

export const analyse = (world: World, pictures: string[]) =>
  pictures.map((url) => {
    const { failureReason = null, warningReason = null } = verdictOn(world, url);
    const status = failureReason ? 'REJECTED' : warningReason ? 'WARNING' : 'APPROVED';
    return { url, status, failureReason, warningReason };
  });

/** Compares the selfie with the profile; a planned failure stands in for what the comparison would find. */
export function checkSelfie(world: World, person: Person, newBirthday: string | null) {
  const { failedAttempts, nextSelfieFailures } = verification(world);
  const failed = failedAttempts.get(person.id) ?? 0;
  if (failed >= MAX_FAILED_ATTEMPTS) {
    throw businessError(
      'ProfileVerificationError',
      'MAX_IDENTITY_VERIFICATION_ATTEMPTS_REACHED',
      'Max identity verification attempts reached',
    );
  }

  const failureReason = nextSelfieFailures.shift() ?? null;
  if (failureReason) {
    failedAttempts.set(person.id, failed + 1);
    return { isVerified: false, failureReason, hasReachedMaxAttempts: failed + 1 >= MAX_FAILED_ATTEMPTS };
  }
  failedAttempts.delete(person.id);
  person.isVerified = true;
  person.birthday = newBirthday ?? person.birthday;
  return { isVerified: true, failureReason, hasReachedMaxAttempts: false };
}
