import { useAtomValue } from 'jotai';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useReachPerson } from '#/components/chats/useReachPerson';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Appearing } from '#/platform/transitions/Appearing';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { trackHomeCardEngagedEvent } from './homeCardAnalytics';
import { MusicMeetProfileCardContentFooter } from './MusicMeetProfileCardContentFooter';

export interface CardPageProps {
  profileId: number;
  rewind?: () => void;
}

/** A page that tells more of the person, above a way to write to them. */
export const CardPage = ({ profileId, rewind, children }: PropsWithChildren<CardPageProps>) => (
  <Appearing style={MainStyles.fill}>
    {/* Only short phones have too little room for it; taps pass through to the card. */}
    <ScrollView
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      style={styles.room}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    <MusicMeetProfileCardContentFooter rewind={rewind}>
      <QuickMessage profileId={profileId} />
    </MusicMeetProfileCardContentFooter>
  </Appearing>
);

function QuickMessage({ profileId }: { profileId: number }) {
  const { t } = useLocalization();
  const isVerified = useAtomValue(IsVerifiedProfileAtom);
  const { reach, isReaching } = useReachPerson();

  const openMessage = () => openOverTabs('QuickChatMessage', { profileId, trigger: 'meetCardContextFooter' });
  const press = () =>
    reach(profileId, () => {
      if (isVerified) openMessage();
      else navigateToVerification({ params: { onSuccess: openMessage } });
      trackHomeCardEngagedEvent(profileId, 'cta');
    });
  return (
    <PressableOpacity
      haptic="selection"
      aria-busy={isReaching}
      disabled={isReaching}
      disabledVisual
      onPress={press}
      style={styles.pill}
    >
      <OBText numberOfLines={1}>{t('home.cards.meet.quickMessages.message')}</OBText>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, marginBottom: 12, borderRadius: 12 },
  content: { gap: 12 },
  pill: {
    height: 43,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: Color.WHITE_20,
  },
});
