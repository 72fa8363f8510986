import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OnboardingFriendInvitedDocument } from '#/api/oblune/graphql/generated';
import { useButtonRoom } from '#/components/auth-form/formLayout';
import { FormTitle } from '#/components/auth-form/FormTitle';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { share } from '#/platform/share';
import { change, operation } from '#/services/changes/change';
import { OnboardingScreenStepAtom } from '#/states/Onboarding/onboardingAtoms';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { OnboardingContainer } from '../frame/OnboardingContainer';

const GOAL = 3;
const WORDMARK_ROOM = isSmallDevice() ? 208 : 416;

/** Counts the invitations that were sent and that the backend has recorded. */
function useInviteFriendsPage() {
  const { referralLink } = useAtomValue(OnboardingScreenStepAtom('InviteFriends'))?.data ?? {};
  const [invitedCount, setInvitedCount] = useState(0);
  const { isBusy: isInviting, run } = useBusy();

  const startInvite = async () => {
    if (!referralLink) return LoggerService.debug('[Onboarding] InviteFriends: No referralLink found.');
    const { didShare } = await share({ url: String(referralLink) });
    if (!didShare) return LoggerService.debug('[Onboarding] InviteFriends: Share not completed.');
    await change({
      of: 'first invitations',
      ...operation(OnboardingFriendInvitedDocument, {}),
      input: { invitedCount },
      onlyByPress: true,
    });
    setInvitedCount((count) => count + 1);
  };

  return { startInvite: () => run(startInvite), isInviting, invitedCount, canContinue: invitedCount >= GOAL };
}

export function OnboardingInvitePage() {
  const { t } = useLocalization();
  const { startInvite, isInviting, invitedCount, canContinue } = useInviteFriendsPage();
  const paddingBottom = useButtonRoom();

  const invite = async () => {
    if (!canContinue) await startInvite();
    return canContinue;
  };

  return (
    <OnboardingContainer
      screen="InviteFriends"
      nextLabel={t(`onboarding.friends.continueButton.${canContinue ? 'completed' : 'pending'}`)}
      nextLoading={isInviting}
      onNext={invite}
    >
      <View style={styles.wordmark}>
        <Icon name="wordmarkStacked" width={180} />
      </View>
      <FormTitle
        title={t('onboarding.friends.subtitle', { quantity: GOAL })}
        description={t('onboarding.friends.explain', { quantity: GOAL })}
      />
      <View style={[styles.circles, { paddingBottom }]}>
        {Array.from({ length: GOAL }, (_, place) => (
          <InviteProcessingIcon
            key={place}
            completed={invitedCount > place}
            onPress={() => void startInvite().catch(() => {})}
          />
        ))}
      </View>
    </OnboardingContainer>
  );
}

function InviteProcessingIcon({ completed, onPress }: { completed: boolean; onPress(): void }) {
  const { t } = useLocalization();
  const label = t(`onboarding.friends.shareButton.${completed ? 'completed' : 'pending'}`);
  return (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={label}
      disabled={completed}
      onPress={onPress}
      style={styles.friend}
    >
      <View style={[styles.circle, completed && styles.completed]}>
        <Icon name={completed ? 'roundTick' : 'plus'} size={24} />
      </View>
      <OBText variant="14BoldParagraph">{label}</OBText>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  wordmark: { height: WORDMARK_ROOM, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  circles: { alignSelf: 'stretch', flexDirection: 'row', paddingTop: 40, paddingHorizontal: 16 },
  friend: { flex: 1, alignItems: 'center', gap: 8 },
  circle: { ...disc(80), backgroundColor: Color.WHITE_10 },
  completed: { backgroundColor: Color.BLUE },
});
