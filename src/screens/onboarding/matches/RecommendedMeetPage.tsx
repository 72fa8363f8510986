import { ScrollView, StyleSheet } from 'react-native';

import { FormTitle } from '#/components/auth-form/FormTitle';
import { Loaded } from '#/components/placeholders/Loaded';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState } from '#/hooks/query/useReadState';
import type { SuggestedProfile } from '#/transformers/friend/types';
import { MainStyles } from '#/theme/layout';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import type { PageProps } from '../pages';
import { IcebreakerSheet } from './IcebreakerSheet';
import { NoMatchState } from './NoMatchState';
import { RecommendedMeetCard } from './RecommendedMeetCard';
import { useRecommendedPage } from './useRecommendedPage';

export const RecommendedMeetPage = ({ active }: PageProps) => active && <Matches />;

function Matches() {
  const { t } = useLocalization();
  const page = useRecommendedPage();
  const { matches } = page;
  const state = useReadState(matches);
  const isEmpty = state === 'empty';

  return (
    <>
      <OnboardingContainer
        title={{ hidden: true }}
        screen="RecommendedMeet"
        nextLabel={t('onboarding.bulkDM.button')}
        nextDisabled={state !== 'there'}
        nextLoading={page.isSendingInviteDMs}
        nextHidden={isEmpty}
        onNext={page.openAndSendSelectedInviteDM}
        skip={isEmpty ? undefined : { onSkip: page.sendEmptyInviteDMs }}
      >
        <Loaded
          of={matches}
          waiting={
            <FormTitle
              style={MainStyles.fillVerticalCenter}
              icon="🍸🔍"
              title={t('onboarding.recommendedMeet.loadingTitle')}
              description={t('onboarding.recommendedMeet.subtitle.loading')}
            />
          }
          empty={<NoMatchState onSkip={page.skipAndGoForward} />}
        >
          {(cards) => <People cards={cards} page={page} />}
        </Loaded>
      </OnboardingContainer>
      <IcebreakerSheet bottomSheetRef={page.bottomSheetRef} onAnswer={page.onAnswer} />
    </>
  );
}

interface PeopleProps {
  cards: SuggestedProfile[];
  page: ReturnType<typeof useRecommendedPage>;
}

function People({ cards, page: { selectedIds, toggleSelect } }: PeopleProps) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={[styles.people, { paddingBottom: bottom + 112 }]}
    >
      <FormTitle
        icon="🍸"
        title={t('onboarding.recommendedMeet.title')}
        description={t('onboarding.recommendedMeet.subtitle.found', { count: cards.length })}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {cards.map((card) => (
          <RecommendedMeetCard
            key={card.profileId}
            card={card}
            selected={selectedIds.includes(card.profileId)}
            toggleSelect={toggleSelect}
          />
        ))}
      </ScrollView>
      {selectedIds.length > 0 && (
        <ReadOut role="status">
          <OBText variant="14BoldParagraph" align="center">
            {t('onboarding.recommendedMeet.selected', { count: selectedIds.length })}
          </OBText>
        </ReadOut>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1, width: '100%' },
  people: { gap: 16, paddingTop: 10 },
  row: { flexGrow: 0 },
  cards: { gap: 12, paddingHorizontal: 16 },
});
