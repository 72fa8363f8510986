import { useNetwork } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';

export const useOfflineMode = () => ({ isOfflineMode: isOffline(useNetwork()) });
