import type { Domain } from '../core/domain';
import { servicesDomain } from '../services';
import { accountsDomain } from './accounts';
import { chatsDomain } from './chats';
import { collectablesDomain } from './collectables';
import { creditsDomain } from './credits';
import { discoveryDomain } from './discovery';
import { feedDomain } from './feed';
import { friendsDomain } from './friends';
import { locationDomain } from './location';
import { mediaDomain } from './media';
import { musicDomain } from './music';
import { musicServicesDomain } from './music-services';
import { notificationsDomain } from './notifications';
import { onboardingDomain } from './onboarding';
import { peopleDomain } from './people';
import { postsDomain } from './posts';
import { profileEditingDomain } from './profile-editing';
import { quizDomain } from './quiz';
import { settingsDomain } from './settings';
import { sharingDomain } from './sharing';
import { verificationDomain } from './verification';
import { viewersDomain } from './viewers';

/** Every subject that the backend knows. */
export const DOMAINS: readonly Domain[] = [
  accountsDomain,
  peopleDomain,
  friendsDomain,
  chatsDomain,
  musicDomain,
  musicServicesDomain,
  mediaDomain,
  verificationDomain,
  locationDomain,
  onboardingDomain,
  notificationsDomain,
  settingsDomain,
  quizDomain,
  sharingDomain,
  collectablesDomain,
  creditsDomain,
  discoveryDomain,
  feedDomain,
  postsDomain,
  profileEditingDomain,
  viewersDomain,
  servicesDomain,
];
