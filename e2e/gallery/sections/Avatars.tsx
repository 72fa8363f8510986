/*
 * Draws avatars and images in each state a viewer may meet: with a picture, with only a letter,
 * with an address that names no picture, and while loading. Nothing here holds state or reacts to
 * a press, so the section looks the same on each render. The picture paths are turned into full
 * addresses by one helper, and the sizes come from one list whose order also decides which avatars
 * get a picture.
 */
import { View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { AvatarWithOnlineStatus } from '#/components/avatars/AvatarWithOnlineStatus';
import { Scrim } from '#/components/effects/Scrim';
import { Artwork } from '#/components/images/Artwork';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { ARTWORK_SHADOW } from '#/theme/shadows';

/**
 * Built on the origin of the page that is open, so it is called while rendering and not when the
 * module loads.
 */
const file = (path: string) => `${globalThis.location?.origin}/files/${path}`;
/**
 * The order counts: odd places get the portrait (28, 36, 48, 80) and even ones a null source (18,
 * 32, 44, 54). The colour mix grows with the place, from 20 for the first to 20 + 7 * 33 = 251 for
 * the last. Sizes are React keys too, so none may come twice.
 */
const SIZES = [18, 28, 32, 36, 44, 48, 54, 80];

export const Avatars = () => (
  <View style={{ gap: 16 }}>
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
      {SIZES.map((size, index) => (
        <Avatar
          key={size}
          size={size}
          imageAvatarProps={{ src: index % 2 ? file('portraits/02-ines.svg') : null }}
          letterAvatarProps={{ text: 'Ines', avatarColourMix: 20 + index * 33 }}
        />
      ))}
    </View>
    <AvatarWithOnlineStatus isOnline size={60} imageAvatarProps={{ src: file('portraits/05-theo.svg') }} />
    <Avatar
      imageAvatarProps={{ src: file('portraits/none.svg') }}
      letterAvatarProps={{ text: 'Missing', avatarColourMix: 200 }}
    />
    <Avatar size={48} loading />
    <AvatarWithDetails
      topText="Amara Osei"
      bottomText="New headphones, same sad songs"
      picture={file('portraits/03-amara.svg')}
      isOnline
      formattedMusicScore="87%"
    />
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <Artwork uri={file('covers/01-harbour-lights.svg')} imageSize={64} />
      <Artwork uri={file('covers/none.svg')} imageSize={64} />
      <Artwork imageSize={64} radius={12} />
    </View>
    <View style={[{ width: 240, borderRadius: 16 }, ARTWORK_SHADOW]}>
      <ObluneImage
        source={file('photos/01-front-row.svg')}
        style={{ width: 240, height: 160, borderRadius: 16, justifyContent: 'flex-end', padding: 12 }}
      >
        <Scrim edge="top" />
        <Scrim />
        <OBText variant="16BoldTitle">Front row</OBText>
      </ObluneImage>
    </View>
    <ObluneImage source={file('photos/none.svg')} style={{ width: 240, height: 60, borderRadius: 16 }} />
  </View>
);
