import type { World } from '../Phone';

const notYet = () => {
  throw new Error('The phone is still starting');
};

/** A freshly set-up phone, and a person who says yes to everything. */
export const createWorld = (secrets: World['secrets']): World => ({
  answers: {
    refused: new Set(),
    pictures: [{}],
    isCameraBusy: false,
    unopened: new Set(),
    shareApp: 'com.example.notes',
    page: async () => null,
    googleAccount: null,
    place: { latitude: 51.5, longitude: -0.12, city: 'London', isoCountryCode: 'GB' },
  },
  setAppState: notYet,
  sleep: notYet,
  setOnline: notYet,
  openLink: notYet,
  openAnew: notYet,
  receivePush: notYet,
  openPush: notYet,
  dropSockets: notYet,
  changeFlags: notYet,
  findLink: notYet,
  tell: notYet,
  asked: [],
  opened: [],
  toasts: [],
  shared: [],
  gallery: [],
  players: [],
  videos: [],
  trackLength: 30,
  reported: [],
  hasSplash: true,
  secrets,
  errors: [],
  crashes: [],
  log: [],
});
