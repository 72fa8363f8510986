import type { Domain } from '../core/domain';
import { servicesDomain } from '../services';
import { accountsDomain } from './accounts';
import { notificationsDomain } from './notifications';
import { onboardingDomain } from './onboarding';
import { peopleDomain } from './people';

/** Every subject that the backend knows. */
export const DOMAINS: readonly Domain[] = [
  accountsDomain,
  peopleDomain,
  onboardingDomain,
  notificationsDomain,
  servicesDomain,
];
