import { Avatar } from '#/components/avatars/Avatar';
import { formatHandle } from '#/transformers/formatting/names';
import type { PublicProfile } from '#/transformers/profile/types';
import { Color } from '#/theme/Color';
import { SearchRow } from './SearchRow';

type Profile = Pick<PublicProfile, 'name' | 'handle' | 'picture' | 'avatarColourMix'>;

export const ProfileSearchItem = ({ profile }: { profile: Profile }) => (
  <SearchRow
    picture={
      <Avatar
        size={48}
        imageAvatarProps={{ src: profile.picture, style: { backgroundColor: Color.BLACK_81_SOLID } }}
        letterAvatarProps={{
          text: profile.name,
          avatarColourMix: profile.avatarColourMix,
          fontSize: 24,
        }}
      />
    }
    title={profile.name}
    subtitle={formatHandle(profile.handle)}
  />
);
