import { Avatar } from '#/components/avatars/Avatar';

const CORNERS = { borderRadius: 12, borderCurve: 'continuous' } as const;

interface Props {
  picture?: string | null;
  name: string;
  avatarColourMix: number;
}

export const RoomAvatar = ({ picture, name, avatarColourMix }: Props) => (
  <Avatar
    size={36}
    imageAvatarProps={{ src: picture, style: CORNERS }}
    letterAvatarProps={{ text: name, fontSize: 18, avatarColourMix, style: CORNERS }}
  />
);
