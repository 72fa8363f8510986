import { ScrollView, StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import type { PageProps } from '../pages';
import { IcebreakerSheet } from './IcebreakerSheet';
import { NoMatchState } from './NoMatchState';
import { PageTexts } from './PageTexts';
import { RecommendedMeetCard } from './RecommendedMeetCard';
import { useRecommendedPage } from './useRecommendedPage';

export const RecommendedMeetPage = ({ active }: PageProps) => active && <Matches />;

function Matches() {
  const { t } = useLocalization();
  const page = useRecommendedPage(true);
  const { isLoading, notFoundMatches } = page;

  const renderContent = () => {
    if (isLoading) {
      return (
        <PageTexts
          isCentred
          icon="🍸🔍"
          title={t('onboarding.recommendedMeet.loadingTitle')}
          subtitle={t('onboarding.recommendedMeet.subtitle.loading')}
        />
      );
    }
    return notFoundMatches ? <NoMatchState onSkip={page.skipAndGoForward} /> : <People page={page} />;
  };

  return (
    <>
      <OnboardingContainer
        errorToast
        title={{ hidden: true }}
        screen="RecommendedMeet"
        nextLabel={t('onboarding.bulkDM.button')}
        nextDisabled={isLoading}
        nextLoading={page.isSendingInviteDMs}
        nextHidden={page.cards.length === 0 && !isLoading}
        onNext={page.openAndSendSelectedInviteDM}
        skip={notFoundMatches ? undefined : { onSkip: page.sendEmptyInviteDMs }}
      >
        {renderContent()}
      </OnboardingContainer>
      <IcebreakerSheet bottomSheetRef={page.bottomSheetRef} onAnswer={page.onAnswer} />
    </>
  );
}

function People({ page }: { page: ReturnType<typeof useRecommendedPage> }) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const { cards, selectedIds, error } = page;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={[styles.people, { paddingBottom: bottom + 112 }]}
    >
      <PageTexts
        icon="🍸"
        title={t('onboarding.recommendedMeet.title')}
        subtitle={
          cards.length > 0 &&
          t('onboarding.recommendedMeet.subtitle.found', { count: cards.length }, { count: cards.length })
        }
      />
      {error ? (
        <View role="alert" style={styles.failure}>
          <OBText variant="14BoldParagraph">{t('onboarding.recommendedMeet.error')}</OBText>
          <PressableOpacity onPress={() => void page.retry()}>
            <OBText variant="14BoldParagraph" color={Color.BLUE_LIGHT}>
              {t('onboarding.recommendedMeet.retry')}
            </OBText>
          </PressableOpacity>
        </View>
      ) : (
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
              toggleSelect={page.toggleSelect}
            />
          ))}
        </ScrollView>
      )}
      {selectedIds.length > 0 && (
        <OBText role="status" variant="14BoldParagraph" align="center">
          {t(
            'onboarding.recommendedMeet.selected',
            { count: selectedIds.length },
            { count: selectedIds.length },
          )}
        </OBText>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1, width: '100%' },
  people: { gap: 16, paddingTop: 10 },
  failure: { alignItems: 'center', gap: 12, paddingVertical: 64 },
  row: { flexGrow: 0 },
  cards: { gap: 12, paddingHorizontal: 16 },
});
