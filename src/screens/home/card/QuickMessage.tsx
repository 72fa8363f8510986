import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';

import { useReachPerson } from '#/components/chats/useReachPerson';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { openOverTabs } from '#/navigation/openOverTabs';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { Color } from '#/theme/Color';
import { trackHomeCardEngagedEvent } from './homeCardAnalytics';

export function QuickMessage({ profileId }: { profileId: number }) {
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
  pill: {
    height: 43,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: Color.WHITE_20,
  },
});
