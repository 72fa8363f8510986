import { BlockStatus } from '#/api/oblune/graphql/generated';

export const useBlockStatus = (status?: BlockStatus | null) => ({
  isBlockedByMe: status === BlockStatus.BLOCKING || status === BlockStatus.BIDIRECTIONAL,
  isBlockingMe: status === BlockStatus.BLOCKED_BY || status === BlockStatus.BIDIRECTIONAL,
});
