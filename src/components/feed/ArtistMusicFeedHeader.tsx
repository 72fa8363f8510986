import type { ComponentProps } from 'react';

import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { ScreenHeader } from '#/components/header/ScreenHeader';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { MusicFeedStackParamList } from '#/navigation/routes';

interface Props extends ComponentProps<typeof ScreenHeader> {
  route: { params?: object };
}

/** Says whose feed it is, and leads to the artist. */
export function ArtistMusicFeedHeader({ route, options, ...props }: Props) {
  const { t } = useLocalization();
  const { name, artistProfileId } = (route.params ?? {}) as Partial<
    MusicFeedStackParamList['ArtistMusicFeed']
  >;
  return (
    <ScreenHeader
      {...props}
      options={{ ...options, title: name ?? '' }}
      rightElement={
        artistProfileId && (
          <ObluneSquareButton
            label={t('musicFeed.artistFeed.viewProfile')}
            colorVariant="secondary"
            haptic="selection"
            onPress={() => navigateToProfile({ profileId: artistProfileId, isArtist: true })}
          />
        )
      }
    />
  );
}
