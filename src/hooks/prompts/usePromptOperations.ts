import {
  AddPromptAnswerDocument,
  GetPromptsForPublicProfilePageDocument,
  type GetPromptsForPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { createChangeQueue } from '#/core/query/createChangeQueue';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getTranslation } from '#/localization/translator';
import {
  appendAnswer,
  removeAnswer,
  reorderAnswers,
  toPromptInput,
  type ChangeAnswers,
} from '#/transformers/prompt/promptAnswers';
import type { Prompt, PromptTrack } from '#/transformers/prompt/transformPrompt';

type Answers = GetPromptsForPublicProfilePageQuery;

const show =
  (change: ChangeAnswers) =>
  (data: Answers): Answers =>
    data.publicProfile
      ? { ...data, publicProfile: { ...data.publicProfile, prompts: change(data.publicProfile.prompts) } }
      : data;

/** A save replaces all answers, so it starts from those that the backend holds, whatever has been loaded here. */
async function save(profileId: number, change: ChangeAnswers) {
  const { publicProfile } = await obluneFetch(GetPromptsForPublicProfilePageDocument, { profileId })();
  if (!publicProfile) throw new Error(getTranslation('prompt.error.noProfile'));
  const prompts = change(publicProfile.prompts).map(toPromptInput);
  await obluneFetch(AddPromptAnswerDocument, { input: { profileId, prompts } })();
}

/** They outlive the screens: a change that is sent while one closes has to wait for those before it. */
const queues = new Map<number, ReturnType<typeof createChangeQueue<Answers>>>();

function queueOf(profileId: number) {
  const known = queues.get(profileId);
  if (known) return known;
  const queryKey = operationKey('GetPromptsForPublicProfilePage', { profileId });
  const queue = createChangeQueue<Answers>(queryKey, () => void queryClient.invalidateQueries({ queryKey }));
  queues.set(profileId, queue);
  return queue;
}

/** Changes the active profile's answers. Each change shows at once, and is taken back when the backend refuses it. */
export function usePromptOperations() {
  const profileId = useActiveProfileId();
  const apply = async (change: ChangeAnswers) => {
    if (!profileId) throw new Error(getTranslation('prompt.error.noProfile'));
    await queueOf(profileId)({ update: show(change), send: () => save(profileId, change) });
  };
  return {
    addPromptAnswer: (prompt: Prompt, track: PromptTrack) => apply(appendAnswer(prompt, track)),
    removePromptAnswer: (key: string) => apply(removeAnswer(key)),
    /** Takes the keys in their new order. */
    reorderPromptAnswers: (keys: readonly string[]) => apply(reorderAnswers(keys)),
  };
}
