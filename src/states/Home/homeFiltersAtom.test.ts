import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AppStorage } from '#/core/storage/stores';
import { OnboardingDataAtom, ProfileOnboardingDefaultFields } from '#/states/Onboarding/onboardingAtoms';
import { signIn } from '#/states/testing/signIn';
import { UserDataAtom } from '#/states/User/userAtoms';
import { HomeFiltersAtom } from './homeFiltersAtom';

const read = () => AppAtomStore.get(HomeFiltersAtom);

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 17, 9) }));
afterEach(() => {
  AppStorage.clearAll();
  AppAtomStore.set(UserDataAtom, null);
});

test.each([
  ['nobody knows the age', null, undefined, [18, 35]],
  ['an adult', '1990-01-01', undefined, [18, 35]],
  ['somebody of 17', '2009-01-01', undefined, [16, 18]],
  ['somebody of 12', '2014-01-01', undefined, [12, 13]],
  ['who prefers 20 to 45', '1990-01-01', { minAge: 20, maxAge: 45 }, [20, 35]],
  ['who prefers older people', '1970-01-01', { minAge: 45, maxAge: 60 }, [45, 60]],
  ['a minor who prefers adults', '2010-01-01', { minAge: 20, maxAge: 30 }, [16, 17]],
])('starts with the ages that suit %s', (_name, birthday, matchPreference, ages) => {
  signIn(1, { id: 2, birthday, matchPreference });
  expect([read().minAge, read().maxAge]).toEqual(ages);
});

test('takes gender and country from the profile, else from what was said at the start', () => {
  const countries = [
    { code: 'FR', name: 'France' },
    { code: 'DE', name: 'Germany' },
  ];
  signIn(1, { id: 2, matchPreference: { gender: ['FEMALE'], countries } });
  expect(read()).toMatchObject({
    gender: { male: false, female: true, 'non-binary': false },
    location: { country: 'France', countryCode: 'FR' },
  });

  signIn(1, { id: 2, matchPreference: { gender: [] } });
  expect(read().gender).toBeUndefined();
  AppAtomStore.set(OnboardingDataAtom, {
    ...ProfileOnboardingDefaultFields,
    preferenceMatchingGender: 'MALE',
  });
  expect(read().gender).toMatchObject({ male: true, female: false });
});

test('keeps a choice for its birthday, and never lets adults look for minors', () => {
  signIn(1, { id: 2, birthday: '2009-01-01' });
  AppAtomStore.set(HomeFiltersAtom, { minAge: 16, maxAge: 17 });
  expect(read()).toMatchObject({ minAge: 16, maxAge: 17 });

  jest.setSystemTime(new Date(2027, 4, 17));
  signIn(1, { id: 2, birthday: '2009-01-01' });
  expect(read()).toMatchObject({ minAge: 18, maxAge: 21 });

  signIn(1, { id: 2, birthday: '1990-01-01' });
  expect(read()).toMatchObject({ minAge: 18, maxAge: 35 });
});
