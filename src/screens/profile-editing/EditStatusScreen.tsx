import { StyleSheet, View } from 'react-native';

import { FormButtonContainer } from '#/components/auth-form/FormButtonContainer';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { BackButton } from '#/components/header/BackButton';
import { freshForm } from '#/components/inputs/freshForm';
import { FootFade } from '#/components/navigation/FootFade';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { StatusList } from '#/components/profiles/StatusList';
import { passPerhapsMade } from '#/core/session/currentSession';
import { useDraft } from '#/hooks/inputs/useDraft';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useUnsentText } from '#/hooks/navigation/useUnsentText';
import {
  useGetPersonalStatusOptions,
  useSelectStatusList,
  useUpdatePersonalStatus,
} from '#/hooks/profiles/personalStatus';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';

/** What the button and the room below it take of the list. */
const BUTTON_ROOM = 72;

const DRAFT = 'status';

/** The person's status, as others see it beside their picture. */
export const EditStatusScreen = freshForm(() => DRAFT, StatusForm);

function StatusForm({ navigation }: ScreenProps<'EditProfilePersonalStatus'>) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const profile = useActiveProfile();
  const options = useGetPersonalStatusOptions();
  const [kept, keepStatus, send, isSending] = useDraft(DRAFT);
  const { selectedStatus, isCustomStatus, onSelectStatus } = useSelectStatusList(
    kept || profile?.personalStatus?.displayText,
  );
  const { updatePersonalStatus } = useUpdatePersonalStatus();
  useUnsentText(isCustomStatus && !isSending ? selectedStatus : undefined);

  const update = async () => {
    const status = { displayText: selectedStatus, isCustom: isCustomStatus };
    await send(selectedStatus, () => updatePersonalStatus(status)).catch(passPerhapsMade);
    if (navigation.isFocused()) navigation.goBack();
  };

  if (!profile) return <ErrorPlaceholder />;
  return (
    <View style={MainStyles.fill}>
      <View style={[styles.header, { marginTop: top }]}>
        <BackButton icon="x" />
      </View>
      <View collapsable={false} pointerEvents={isSending ? 'none' : 'auto'} style={MainStyles.fill}>
        <StatusList
          profile={profile}
          statusOptions={options.data ?? []}
          selectedStatus={selectedStatus}
          onSelectStatus={(status, isCustom) => {
            // It would go with the screen, which closes once the last one is saved.
            if (isSending) return;
            keepStatus(status);
            onSelectStatus(status, isCustom);
          }}
        />
      </View>
      <FootFade raisedBy={BUTTON_ROOM} />
      <FormButtonContainer gapAboveKeyboard={16} gapAtRest={0}>
        <ObluneMonoButton
          size="large"
          label={t('editStatus.buttonLabel')}
          isLoading={isSending}
          missing={selectedStatus === '' ? t('editStatus.missing') : undefined}
          onPress={() => void update().catch(() => {})}
        />
      </FormButtonContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: HEADER_HEIGHT },
});
