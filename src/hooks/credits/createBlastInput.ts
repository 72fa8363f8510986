import { ServerNavigationScreen, type ActivateBlastInput } from '#/api/oblune/graphql/generated';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { HomeFiltersAtom } from '#/states/Home/homeFiltersAtom';
import { GenderFilterMapper } from '#/transformers/home/homeFilters';

/** Where a Blast was started. */
const SCREENS: Partial<Record<string, ServerNavigationScreen>> = {
  meetCardContextFooter: ServerNavigationScreen.Home,
  meetCardLastImage: ServerNavigationScreen.Home,
  chatScreenMessages: ServerNavigationScreen.Chat,
  earnCreditsPurchasableProducts: ServerNavigationScreen.Earn,
};

interface BlastRequest {
  message: string;
  trigger: string;
  /** Of the home card from which it was started. */
  profileId?: number;
  /** What it costs; nothing for a free one. */
  creditAmount?: number;
}

/** From the home deck a Blast goes to the people for whom the deck is set; otherwise the backend chooses. */
export function createBlastInput({
  message,
  trigger,
  profileId,
  creditAmount,
}: BlastRequest): ActivateBlastInput {
  const input = { message, screen: SCREENS[trigger], creditAmount };
  if (input.screen !== ServerNavigationScreen.Home) return input;

  const { minAge, maxAge, gender, location } = AppAtomStore.get(HomeFiltersAtom);
  return {
    ...input,
    ageFrom: minAge,
    ageTo: maxAge,
    genders: GenderFilterMapper(gender),
    countryCodes: location?.countryCode ? [location.countryCode] : undefined,
    selectedProfileIds: profileId === undefined ? undefined : [profileId],
  };
}
