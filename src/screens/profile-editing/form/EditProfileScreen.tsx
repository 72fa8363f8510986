import { StyleSheet, View } from 'react-native';

import { HeaderSaveButton } from '#/components/header/HeaderSaveButton';
import { ScreenHeader } from '#/components/header/ScreenHeader';
import { freshForm } from '#/components/inputs/freshForm';
import { Waiting } from '#/components/placeholders/Waiting';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import { MainStyles } from '#/theme/layout';
import type { PrivateProfile } from '#/transformers/profile/types';
import { EditProfileInfo } from './EditProfileInfo';
import { OWN_PROFILE_DRAFT, useEditProfileForm } from './useEditProfileForm';

export function EditProfileScreen() {
  const profile = useActiveProfile();
  return profile ? <ProfileForm profile={profile} /> : <Waiting />;
}

const ProfileForm = freshForm(() => OWN_PROFILE_DRAFT, Fields);

function Fields({ profile }: { profile: PrivateProfile }) {
  const { t } = useLocalization();
  const paddingBottom = useContentBottomPadding();
  const form = useEditProfileForm();
  return (
    <View style={MainStyles.fill}>
      <ScreenHeader
        back={{}}
        options={{ title: t('general.editProfile.title') }}
        rightElement={<HeaderSaveButton save={form.save} saving={form.isSaving} />}
      />
      <KeyboardAwareScrollView
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        pointerEvents={form.isTaken ? 'none' : 'auto'}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <EditProfileInfo profile={{ ...profile, ...form.unsaved }} form={form} />
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, paddingTop: 8 } });
