import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';

import {
  OnboardingSendInviteDMsDocument,
  useGetRecommendedMusicMatchingProfileQuery,
  useOnboardingSendInviteDMsMutation,
  type GetRecommendedMusicMatchingProfileQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import type { BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { LoggerService } from '#/core/logger/LoggerService';
import { useSendOnce } from '#/hooks/query/useSendOnce';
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

/** The message, and to whom it goes. */
interface Greeting {
  messageId?: number;
  profileIds: number[];
}

const toCards = ({ homePage }: GetRecommendedMusicMatchingProfileQuery) =>
  transformSuggestedProfiles(homePage.cards);

const isOption = (value: unknown): value is IcebreakerOption =>
  typeof (value as IcebreakerOption)?.id === 'number' && typeof (value as IcebreakerOption).text === 'string';

/** Greets people with one of the messages that the backend offers. Resolves to whether it has done so. */
function useSendOnboardingInviteDMs() {
  const step = useAtomValue(OnboardingScreenStepAtom('RecommendedMeet'))?.data;
  const messageOptions = Array.isArray(step?.messages) ? step.messages.filter(isOption) : [];
  const sendOnce = useSendOnce();
  const { mutateAsync, isPending } = useOnboardingSendInviteDMsMutation({
    mutationFn: (variables) =>
      sendOnce(variables, (requestId) =>
        obluneFetch(OnboardingSendInviteDMsDocument, variables, { requestId })(),
      ),
  });

  const sendInviteDMs = async (profileIds: number[], sayHiMessageId?: number) => {
    try {
      const { onboardingPrivateInvites } = await mutateAsync({ profileIds, sayHiMessageId });
      return onboardingPrivateInvites.success;
    } catch (error) {
      LoggerService.error('Failed to send onboarding invite DMs', { error });
      return false;
    }
  };
  return { sendInviteDMs, messageOptions, isPending };
}

/** People with a like taste, all chosen at first, and the message that greets them. */
export function useRecommendedPage(active: boolean) {
  const { goForward } = useOnboardingPage();
  const { sendInviteDMs, messageOptions, isPending } = useSendOnboardingInviteDMs();
  const bottomSheetRef = useRef<BottomSheetModalHandle<IcebreakerSheetData>>(null);
  const answer = useRef<(greeting?: Greeting) => void>(undefined);
  const [left, setLeft] = useState<ReadonlySet<number>>(new Set());

  const { data, isLoading, isFetching, error, refetch } = useGetRecommendedMusicMatchingProfileQuery(
    {},
    { enabled: active, gcTime: 0, select: toCards },
  );
  const cards = data ?? [];
  const [chosenFrom, setChosenFrom] = useState(data);
  if (chosenFrom !== data) {
    setChosenFrom(data);
    setLeft(new Set());
  }
  const selectedIds = cards.map(({ profileId }) => profileId).filter((profileId) => !left.has(profileId));

  const profileIds = [...selectedIds].sort((one, other) => one - other);
  const chooseGreeting = () =>
    new Promise<Greeting | undefined>((resolve) => {
      answer.current = resolve;
      if (messageOptions.length === 0) resolve({ profileIds });
      else bottomSheetRef.current?.present({ options: messageOptions });
    });

  return {
    cards,
    selectedIds,
    isLoading: isLoading || (active && isFetching && cards.length === 0),
    error,
    notFoundMatches: !isFetching && !error && cards.length === 0,
    isSendingInviteDMs: isPending,
    bottomSheetRef,
    /** Settles with the chosen message, or when the sheet was closed without one. */
    onAnswer: (option?: IcebreakerOption) => answer.current?.(option && { messageId: option.id, profileIds }),
    retry: refetch,

    toggleSelect(profileId: number) {
      const next = new Set(left);
      if (!next.delete(profileId)) next.add(profileId);
      setLeft(next);
    },
    async openAndSendSelectedInviteDM() {
      const greeting = await chooseGreeting();
      bottomSheetRef.current?.close();
      // Somebody who closes the sheet without a choice wants to look at the people again.
      if (!greeting) return false;
      return sendInviteDMs(greeting.profileIds, greeting.messageId);
    },
    sendEmptyInviteDMs() {
      bottomSheetRef.current?.close();
      return sendInviteDMs([]);
    },
    async skipAndGoForward() {
      await sendInviteDMs([]);
      await goForward();
    },
  };
}
