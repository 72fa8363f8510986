import type { Domain } from '../core/domain';
import { servicesDomain } from '../services';
import { accountsDomain } from './accounts';
import { friendsDomain } from './friends';
import { locationDomain } from './location';
import { mediaDomain } from './media';
import { musicDomain } from './music';
import { musicServicesDomain } from './music-services';
import { notificationsDomain } from './notifications';
import { onboardingDomain } from './onboarding';
import { peopleDomain } from './people';
import { settingsDomain } from './settings';
import { verificationDomain } from './verification';

/** Every subject that the backend knows. */
export const DOMAINS: readonly Domain[] = [
  accountsDomain,
  peopleDomain,
  friendsDomain,
  musicDomain,
  musicServicesDomain,
  mediaDomain,
  verificationDomain,
  locationDomain,
  onboardingDomain,
  notificationsDomain,
  settingsDomain,
  servicesDomain,
];
