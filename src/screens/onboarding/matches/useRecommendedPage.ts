import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';

import {
  OnboardingSendInviteDMsDocument,
  useGetRecommendedMusicMatchingProfileQuery,
  type GetRecommendedMusicMatchingProfileQuery,
} from '#/api/oblune/graphql/generated';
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
  const hasGreeted = useRef(false);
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
      // Only the way into the app has failed since: nobody is greeted twice.
      if (hasGreeted.current) return;
      const greeting = await chooseGreeting();
      bottomSheetRef.current?.close();
      // Somebody who closes the sheet without a choice wants to look at the people again.
      if (!greeting) return false;
      await greet(greeting);
      hasGreeted.current = true;
    },
    async skipAndGoForward() {
      await sendEmptyInviteDMs();
      await goForward();
    },
  };
}
