import { StackActions } from '@react-navigation/native';
import { View } from 'react-native';

import { CHANNEL_VISIBILITY, type ChannelVisibility } from '#/components/chats/ChatChannelTypeBadge';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { ChoiceCard, ChoiceSheet } from './ChoiceSheet';

const KINDS: ChannelVisibility[] = ['public', 'private'];

/** Asks who may join the channel that is about to be founded. */
export function CreateCommunityChatChannelVisibilitySelectScreen({
  navigation,
  route,
}: ScreenProps<'CreateCommunityChatChannelVisibilitySelect'>) {
  const { t } = useLocalization();
  const { artistId } = route.params;
  const choose = (communityChatChannelVisibility: ChannelVisibility) =>
    navigation.dispatch(
      StackActions.replace('CreateCommunityChatChannel', { artistId, communityChatChannelVisibility }),
    );
  return (
    <ChoiceSheet
      emoji={t('createChatroomVisibilitySelect.emoji')}
      title={t('createChatroomVisibilitySelect.title')}
      cancelLabel={t('createChatroomVisibilitySelect.cancelButton')}
    >
      <View style={{ flexDirection: 'row', gap: 12 }}>
        {KINDS.map((kind) => {
          const { Icon } = CHANNEL_VISIBILITY[kind];
          return (
            <ChoiceCard
              key={kind}
              label={t(`createChatroomVisibilitySelect.${kind}Label`)}
              onPress={() => choose(kind)}
              style={{ flex: 1 }}
            >
              <Icon width={32} height={32} />
            </ChoiceCard>
          );
        })}
      </View>
    </ChoiceSheet>
  );
}
