import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootStackParamList } from './routes';

/** The container's ref, for code outside screens. It does nothing before the container is ready. */
export const AppNavigationRef = createNavigationContainerRef<RootStackParamList>();
