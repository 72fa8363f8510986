import {
  GetProfileMessagesTotalsDocument,
  type GetProfileMessagesTotalsQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';

export async function countNewNotifications(profileId: number) {
  try {
    const readTotals = obluneFetch<GetProfileMessagesTotalsQuery>(GetProfileMessagesTotalsDocument, {
      profileId,
    });
    return (await readTotals()).totals.new;
  } catch (error) {
    LoggerService.warn('[Notifications] The new ones could not be counted', { error });
    return 0;
  }
}
