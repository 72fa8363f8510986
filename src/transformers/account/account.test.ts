import { transformSocialMedia, transformUserAccount, transformUserSettings } from './transformUserAccount';

const NO_LINKS = { instagram: null, snapchat: null, tiktok: null, twitter: null, website: null };
const user = { id: 5, email: 'a@b.c', usedSocialLogin: true };
const terms = 'https://oblune.test/terms';

it.each([
  ['no account', transformUserAccount(null), null],
  ['an account', transformUserAccount(user), { userId: 5, email: 'a@b.c', usedSocialLogin: true }],
  ['no links', transformSocialMedia(undefined), null],
  ['some links', transformSocialMedia({ tiktok: 'ada' }), { ...NO_LINKS, tiktok: 'ada' }],
  [
    'no settings',
    transformUserSettings(null),
    { notifications: false, whatsAppNumber: '', supportEmail: '' },
  ],
  [
    'some settings',
    transformUserSettings({ notifications: true, termsAndConditionsURL: terms, privacyPolicyURL: null }),
    { notifications: true, whatsAppNumber: '', supportEmail: '', termsAndConditionsURL: terms },
  ],
])('reads %s', (_name, model, expected) => expect(model).toEqual(expected));
