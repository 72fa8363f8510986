import { ObluneClient } from '../oblune-client/ObluneClient';

export const isUserLoggedIn = async () => ObluneClient.getTokens() !== null;
