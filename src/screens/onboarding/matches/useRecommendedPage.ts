import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';

import {
  GetOnboardingStepsDocument,
  OnboardingSendInviteDMsDocument,
  useGetRecommendedMusicMatchingProfileQuery,
  type GetRecommendedMusicMatchingProfileQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import type { BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { passPerhapsMade } from '#/core/session/currentSession';
import { useChange } from '#/hooks/query/useChange';
import { operation } from '#/services/changes/change';
import { OnboardingScreenStepAtom } from '#/states/Onboarding/onboardingAtoms';
import { transformSuggestedProfiles } from '#/transformers/friend/suggestedProfile';
import { useOnboardingPage } from '../frame/OnboardingContext';

export interface IcebreakerOption {
  id: number;
  text: string;
}

export interface IcebreakerSheetData {
  options: IcebreakerOption[];
}

interface Greeting {
  sayHiMessageId?: number;
  profileIds: number[];
}

const toCards = ({ homePage }: GetRecommendedMusicMatchingProfileQuery) =>
  transformSuggestedProfiles(homePage.cards);

const isOption = (value: unknown): value is IcebreakerOption =>
  typeof (value as IcebreakerOption)?.id === 'number' && typeof (value as IcebreakerOption).text === 'string';

/** The backend takes greetings once, and asks for them until then. */
const areGreetingsMissing = () =>
  obluneFetch(GetOnboardingStepsDocument)().then(
    ({ onboardingSteps }) => onboardingSteps.steps.some(({ step }) => step === 'RecommendedMeet'),
    () => true,
  );

export function useRecommendedPage() {
  const { goForward } = useOnboardingPage();
  const step = useAtomValue(OnboardingScreenStepAtom('RecommendedMeet'))?.data;
  const options = Array.isArray(step?.messages) ? step.messages.filter(isOption) : [];
  const [greet, isGreeting] = useChange((greeting: Greeting) => ({
    of: 'first greetings',
    ...operation(OnboardingSendInviteDMsDocument, greeting),
    // Whoever skips this page greets nobody.
    ...(greeting.profileIds.length > 0 ? { draft: undefined } : { isRepeatable: true }),
  }));
  const bottomSheetRef = useRef<BottomSheetModalHandle<IcebreakerSheetData>>(null);
  const answer = useRef<(greeting?: Greeting) => void>(undefined);
  const hasTried = useRef(false);
  const [left, setLeft] = useState<ReadonlySet<number>>(new Set());

  const matches = useGetRecommendedMusicMatchingProfileQuery({}, { gcTime: 0, select: toCards });
  const cards = matches.data ?? [];
  const [chosenFrom, setChosenFrom] = useState(matches.data);
  if (chosenFrom !== matches.data) {
    setChosenFrom(matches.data);
    setLeft(new Set());
  }
  const selectedIds = cards.map(({ profileId }) => profileId).filter((profileId) => !left.has(profileId));

  const profileIds = [...selectedIds].sort((one, other) => one - other);
  const chooseGreeting = () =>
    new Promise<Greeting | undefined>((resolve) => {
      answer.current = resolve;
      if (options.length === 0) resolve({ profileIds });
      else bottomSheetRef.current?.present({ options });
    });

  const sendEmptyInviteDMs = () => {
    bottomSheetRef.current?.close();
    return greet({ profileIds: [] }).catch(passPerhapsMade);
  };

  return {
    matches,
    selectedIds,
    isSendingInviteDMs: isGreeting,
    bottomSheetRef,
    /** Settles with the chosen message, or when the sheet was closed without one. */
    onAnswer: (option?: IcebreakerOption) =>
      answer.current?.(option && { sayHiMessageId: option.id, profileIds }),
    sendEmptyInviteDMs,

    toggleSelect(profileId: number) {
      const next = new Set(left);
      if (!next.delete(profileId)) next.add(profileId);
      setLeft(next);
    },
    async openAndSendSelectedInviteDM() {
      // Perhaps only the answer was lost, or the way into the app failed: nobody is greeted twice.
      if (hasTried.current && !(await areGreetingsMissing())) return;
      const greeting = await chooseGreeting();
      bottomSheetRef.current?.close();
      // Somebody who closes the sheet without a choice wants to look at the people again.
      if (!greeting) return false;
      hasTried.current = true;
      await greet(greeting);
    },
    async skipAndGoForward() {
      await sendEmptyInviteDMs();
      await goForward();
    },
  };
}
