import { View } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { freshForm } from '#/components/inputs/freshForm';
import { Loaded } from '#/components/placeholders/Loaded';
import { useGetCommunityChatChannel } from '#/hooks/chats/useGetCommunityChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { MainStyles } from '#/theme/layout';
import {
  DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM,
  loadChannelIntoForm,
  mapConditionsForMutation,
} from '#/transformers/chat-channel/communityChannelForm';
import { CommunityChatChannelForm, CommunityChatChannelFormSkeleton } from './CommunityChatChannelForm';
import { useCommunityChatChannelForm } from './useCommunityChatChannelForm';
import { useUpdateCommunityChatChannel } from './useCommunityChatChannelMutations';

type Props = ScreenProps<'UpdateCommunityChatChannel'>;

/** Under which the form keeps what was changed. */
const roomDraft = (chatChannelExternalId: string) => `room ${chatChannelExternalId}`;

function useUpdateCommunityChatChannelScreen(chatChannelExternalId: string) {
  const profileId = useActiveProfileId();
  const channel = useGetCommunityChatChannel({ chatChannelExternalId });
  const primaryArtistId = channel.data?.artistProfiles[0]?.profileId;
  const { updateCommunityChatChannel } = useUpdateCommunityChatChannel({ chatChannelExternalId });
  const { data, isFetching } = channel;
  const saved =
    data && !isFetching ? loadChannelIntoForm(data)(DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM) : undefined;
  const channelForm = useCommunityChatChannelForm({
    primaryArtistId,
    draft: roomDraft(chatChannelExternalId),
    saved,
  });
  const { form, isFilled, send, explain } = channelForm;

  const handleUpdate = async () => {
    if (profileId === undefined || !data?.chatChannelId) return;
    const input = {
      chatChannelId: data.chatChannelId,
      profileId,
      name: form.name || undefined,
      description: form.description || undefined,
      image: form.image,
      artistProfileIds: form.artists.map(({ id }) => id),
      conditions: mapConditionsForMutation(form),
    };
    try {
      await send(() => updateCommunityChatChannel(input));
    } catch (error) {
      throw new Error(explain(error), { cause: error });
    }
  };
  return {
    channel,
    channelForm,
    isFilled,
    primaryArtistId,
    handleUpdate,
  };
}

/** Changes what a community channel says of itself, and who may join it. */
export const UpdateCommunityChatChannelScreen = freshForm(
  ({ route }: Props) => roomDraft(route.params.chatChannelExternalId),
  UpdateForm,
);

function UpdateForm({ route }: Props) {
  const { t } = useLocalization();
  const paddingBottom = useFormSheetBottomPadding(24);
  const screen = useUpdateCommunityChatChannelScreen(route.params.chatChannelExternalId);
  const { channel, channelForm } = screen;

  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader
        title={t('updateCommunityChatChannel.headerTitle')}
        saveText={t('common.save')}
        missing={channelForm.missing}
        enableSave={screen.isFilled && !!channel.data && !channelForm.errorMessage}
        isSaving={channelForm.isSending}
        showSaveErrorAlert={false}
        onSave={screen.handleUpdate}
      />
      <Loaded
        of={{ ...channel, data: screen.isFilled ? channel.data : undefined }}
        waiting={<CommunityChatChannelFormSkeleton />}
        empty={null}
      >
        {({ visibility }) => (
          <CommunityChatChannelForm
            {...channelForm}
            primaryArtistId={screen.primaryArtistId}
            visibility={visibility}
            isSaving={channelForm.isSending}
            paddingBottom={paddingBottom}
          />
        )}
      </Loaded>
    </View>
  );
}
