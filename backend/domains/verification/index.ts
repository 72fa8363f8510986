import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest } from '../../core/errors';
import { countTask } from '../credits/state';
import { checkBirthday } from '../people/ages';
import { asShown } from '../people/state';
import { requirePerson, requirePersonByHandle } from '../people/view';
import { analyse, checkSelfie, verification, type PictureVerdict, type SelfieFailure } from './state';

const MAX_PICTURES = 10;
const JPEG = 'data:image/jpeg;base64,/9j/';

const actingPerson = (context: Context, profileId: number) =>
  requirePerson(context, actingProfile(context, profileId));

export const verificationDomain: Domain = {
  name: 'verification',
  resolvers: {
    Profile: {
      pictureAnalysis: ({ pictures }: { pictures: string[] }, _, { world }) => ({
        success: true,
        results: analyse(world, pictures),
      }),
    },
    Mutation: {
      updateProfilePictures: (_, { input: { profileId, pictures } }, context) => {
        const { world } = context;
        const person = actingPerson(context, profileId);
        const isOurs = (url: string) => url.startsWith(`${world.origin}/files/`);
        if (pictures.length === 0 || pictures.length > MAX_PICTURES)
          throw badRequest(`A profile has 1 to ${MAX_PICTURES} pictures`);
        if (!pictures.every(isOurs)) throw badRequest('A picture has to be uploaded first');
        const isMore = pictures.length > person.pictures.length;
        person.pictures = [...new Set<string>(pictures)];
        const results = analyse(world, person.pictures);
        person.refusedPictures = results.flatMap(({ url, status }) => (status === 'REJECTED' ? url : []));
        person.picture = asShown(person).pictures[0] ?? null;
        if (isMore) countTask(world, person.id, 'PROFILE_PICTURE');
        return { success: true, results };
      },
      verifyIdentity: (_, { input }, context) => {
        const { profileId, selfieImage, profilePhotoUrl, ageMatchDateOfBirth = null } = input;
        const person = actingPerson(context, profileId);
        if (!selfieImage.startsWith(JPEG)) throw badRequest('The selfie is no JPEG picture');
        if (!person.pictures.includes(profilePhotoUrl)) throw badRequest('This is no picture of the profile');
        if (ageMatchDateOfBirth !== null) checkBirthday(context.world, ageMatchDateOfBirth);
        return checkSelfie(context.world, person, ageMatchDateOfBirth);
      },
    },
  },
  routes(server, world) {
    /** Gives a person other pictures, by their files. */
    server.post<{ Body: { of: string; files: string[] } }>('/control/pictures', ({ body }) => {
      const person = requirePersonByHandle(world(), body.of);
      person.pictures = body.files.map((file) => `${world().origin}/files/${file}`);
      person.picture = person.pictures[0] ?? null;
      return { pictures: person.pictures };
    });
    /** What the check of the next uploaded picture finds. */
    server.post<{ Body: PictureVerdict }>('/control/picture-verdict', ({ body }) => {
      verification(world()).nextPictureVerdicts.push(body);
      return { success: true };
    });
    /** How often a person's selfie was refused already. */
    server.post<{ Body: { of: string; count: number } }>('/control/failed-attempts', ({ body }) => {
      verification(world()).failedAttempts.set(requirePersonByHandle(world(), body.of).id, body.count);
      return { success: true };
    });
    /** What the next comparisons of a selfie find wrong. */
    server.post<{ Body: { reasons: SelfieFailure[] } }>('/control/selfie-failures', ({ body }) => {
      verification(world()).nextSelfieFailures.push(...body.reasons);
      return { success: true };
    });
  },
};
