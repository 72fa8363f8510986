import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootStackParamList } from './routes';

/** The container's handle, for code outside screens. It can do nothing before the container is ready. */
export const AppNavigationRef = createNavigationContainerRef<RootStackParamList>();
