import { LoggerService } from '#/core/logger/LoggerService';

/** A route that this version has no screen for, or not at present; the person stays where they are. */
export const reportMissingScreen = (name: string) =>
  LoggerService.warn('[Navigation] There is no such screen', { name });
