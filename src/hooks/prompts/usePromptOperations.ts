import {
  AddPromptAnswerDocument,
  GetPromptsForPublicProfilePageDocument,
  type GetPromptsForPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getTranslation } from '#/localization/translator';
import { change } from '#/services/changes/change';
import {
  appendAnswer,
  removeAnswer,
  reorderAnswers,
  toPromptInput,
  type ChangeAnswers,
} from '#/transformers/prompt/promptAnswers';
import type { Prompt, PromptTrack } from '#/transformers/prompt/transformPrompt';
import { ArrayUtils } from '#/utils/ArrayUtils';

/** Changes the active profile's answers. Each change shows at once, and is taken back when the backend refuses it. */
export function usePromptOperations() {
  const profileId = useActiveProfileId();

  async function apply(edit: ChangeAnswers, input: object, failure?: null) {
    if (!profileId) throw new Error(getTranslation('prompt.error.noProfile'));
    const key = operationKey('GetPromptsForPublicProfilePage', { profileId });
    await change({
      of: 'prompts',
      input,
      isRepeatable: true,
      failure,
      // A save replaces all answers, so it starts from those that the backend holds, whatever has been loaded here.
      async send(request) {
        const { session } = request;
        const read = obluneFetch(GetPromptsForPublicProfilePageDocument, { profileId }, { session });
        const { publicProfile } = await read();
        if (!publicProfile) throw new Error(getTranslation('prompt.error.noProfile'));
        const answers = edit(publicProfile.prompts);
        // Only the answer to the first try may have been lost.
        if (ArrayUtils.isEqual(answers, publicProfile.prompts)) return;
        const prompts = answers.map(toPromptInput);
        await obluneFetch(AddPromptAnswerDocument, { input: { profileId, prompts } }, request)();
      },
      show: [
        {
          key,
          update: ({ publicProfile }: GetPromptsForPublicProfilePageQuery) =>
            publicProfile && { publicProfile: { ...publicProfile, prompts: edit(publicProfile.prompts) } },
        },
      ],
      refresh: () => queryClient.invalidateQueries({ queryKey: key }),
    });
  }

  return {
    /** Whoever asks for it tells when it fails. */
    addPromptAnswer: (prompt: Prompt, track: PromptTrack) =>
      apply(appendAnswer(prompt, track), { prompt, track }, null),
    removePromptAnswer: (key: string) => apply(removeAnswer(key), { key }),
    reorderPromptAnswers: (keys: readonly string[]) => apply(reorderAnswers(keys), { keys }),
  };
}
