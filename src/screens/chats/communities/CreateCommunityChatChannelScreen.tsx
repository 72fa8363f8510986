import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { EDGE_FADE_HEIGHT, EdgeFade } from '#/components/effects/EdgeFade';
import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { freshForm } from '#/components/inputs/freshForm';
import { Loaded } from '#/components/placeholders/Loaded';
import { useNavigateChatChannelSafe } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { reportFailure } from '#/services/toast/reportFailure';
import { MainStyles } from '#/theme/layout';
import {
  DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM,
  mapConditionsForMutation,
  setPrimaryArtist,
} from '#/transformers/chat-channel/communityChannelForm';
import { CommunityChatChannelForm } from './CommunityChatChannelForm';
import { useCommunityChatChannelForm } from './useCommunityChatChannelForm';
import { newRoomDraft, useCreateCommunityChatChannel } from './useCommunityChatChannelMutations';

type Props = ScreenProps<'CreateCommunityChatChannel'>;

const EMPTY = { ...DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM };

function useCreateCommunityChatChannelScreen({ navigation, route }: Props) {
  const { artistId, communityChatChannelVisibility } = route.params;
  const profileId = useActiveProfileId();
  const artist = useGetPublicProfile({ profileId: artistId });
  const channelForm = useCommunityChatChannelForm({
    primaryArtistId: artistId,
    draft: newRoomDraft(artistId),
    saved: EMPTY,
  });
  const { createCommunityChatChannel } = useCreateCommunityChatChannel();
  const openChannel = useNavigateChatChannelSafe();
  const { form, setForm, send, explain } = channelForm;

  const { name, picture = null } = artist.data ?? {};
  useEffect(() => {
    if (name) setForm(setPrimaryArtist({ id: artistId, name, picture }));
  }, [artistId, name, picture, setForm]);

  const handleCreate = async () => {
    if (profileId === undefined || !form.image || !form.name) return;
    try {
      const input = {
        name: form.name,
        description: form.description,
        image: form.image,
        profileId,
        artistProfileIds: form.artists.map(({ id }) => id),
        isPubliclyVisible: communityChatChannelVisibility === 'public',
        conditions: mapConditionsForMutation(form),
      };
      const channel = await send(() => createCommunityChatChannel(input));
      // Somebody who has left in the meantime stays where they are.
      const isThere = navigation.isFocused();
      navigation.goBack();
      const chatChannelExternalId = channel?.externalChannelId;
      if (isThere && chatChannelExternalId) await openChannel({ chatChannelExternalId, action: 'navigate' });
    } catch (error) {
      const reason = explain(error);
      if (!navigation.isFocused()) reportFailure('[Chat] A room could not be founded', { error }, reason);
    }
  };
  return { artist, channelForm, handleCreate };
}

/** Founds a community channel about an artist. */
export const CreateCommunityChatChannelScreen = freshForm(
  ({ route }: Props) => newRoomDraft(route.params.artistId),
  CreateForm,
);

function CreateForm(props: Props) {
  const { t } = useLocalization();
  const paddingBottom = useFormSheetBottomPadding(16);
  const { artistId, communityChatChannelVisibility } = props.route.params;
  const { artist, channelForm, handleCreate } = useCreateCommunityChatChannelScreen(props);
  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader title={t('createCommunityChatChannel.headerTitle')} />
      <Loaded of={artist} empty={null}>
        {() => (
          <>
            <CommunityChatChannelForm
              {...channelForm}
              primaryArtistId={artistId}
              visibility={communityChatChannelVisibility}
              isSaving={channelForm.isSending}
              paddingBottom={EDGE_FADE_HEIGHT}
            />
            {!channelForm.errorMessage && (
              <View style={[styles.foot, { paddingBottom }]}>
                <View pointerEvents="none" style={styles.fade}>
                  <EdgeFade edge="bottom" on="sheet" />
                </View>
                <ObluneMonoButton
                  size="large"
                  haptic="selection"
                  label={t('createCommunityChatChannel.createButton')}
                  missing={channelForm.missing}
                  isLoading={channelForm.isSending}
                  onPress={() => void handleCreate()}
                />
              </View>
            )}
          </>
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingTop: 12, paddingHorizontal: 16 },
  fade: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: EDGE_FADE_HEIGHT },
});
