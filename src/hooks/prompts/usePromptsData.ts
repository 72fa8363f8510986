import { useGetPromptsForPublicProfilePageQuery } from '#/api/oblune/graphql/generated';
import { transformProfilePromptsQuery } from '#/transformers/prompt/transformPrompt';

/** The prompts that a profile has answered, each with its song. */
export const usePromptsData = (profileId?: number | null) =>
  useGetPromptsForPublicProfilePageQuery(
    { profileId: profileId! },
    { enabled: !!profileId, select: transformProfilePromptsQuery },
  );
