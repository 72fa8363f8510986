import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { usePrivateChatChannelInviteResponse } from './usePrivateChatChannelInviteResponse';

/** Asks whether somebody may write from now on. */
export function ChannelPendingInvite() {
  const { t } = useLocalization();
  const { invitee, isLoading, didReplied, ...answers } = usePrivateChatChannelInviteResponse();
  const handle = invitee?.handle ?? '';
  const buttons = [
    ['blockButton', Color.ERROR_RED_LIGHT, answers.blockInvite],
    ['deleteButton', Color.ERROR_RED_LIGHT, answers.deleteInvite],
    ['acceptButton', Color.WHITE_95_SOLID, answers.acceptInvite],
  ] as const;
  return (
    <View style={styles.panel}>
      <View style={styles.texts}>
        <OBText variant="12BoldParagraph" align="center">
          {t('messageRequests.pendingInvite.title', { handle })}
        </OBText>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center">
          {t('messageRequests.pendingInvite.description', { handle })}
        </OBText>
      </View>
      <View style={styles.answers}>
        {isLoading || didReplied ? (
          <ObluneActivityIndicator size="small" />
        ) : (
          buttons.map(([name, color, answer]) => (
            <PressableOpacity key={name} onPress={answer} style={styles.answer}>
              <OBText variant="16BoldParagraph" color={color} align="center">
                {t(`messageRequests.pendingInvite.${name}`)}
              </OBText>
            </PressableOpacity>
          ))
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5_SOLID,
  },
  texts: { gap: 4, padding: 16 },
  answers: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Color.WHITE_10,
  },
  answer: { flex: 1, paddingVertical: 14 },
});
