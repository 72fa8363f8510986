import { ObluneImage, type ObluneImageProps } from '#/components/images/ObluneImage';
import { usePictureFailure } from '#/components/images/usePictureFailure';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { Color } from '#/theme/Color';
import { LetterAvatar, type LetterAvatarProps } from './LetterAvatar';

export interface AvatarProps {
  size?: number;
  imageAvatarProps?: Omit<ObluneImageProps, 'source'> & { src?: string | null };
  letterAvatarProps?: LetterAvatarProps;
  /** Keeps the place of a person who is still loading. */
  loading?: boolean;
}

const DEFAULT_SIZE = 60;

/**
 * A profile picture in a circle; the person's initial on their own colour when there is none or it can't be
 * loaded.
 */
export function Avatar({ size, imageAvatarProps, letterAvatarProps, loading }: AvatarProps) {
  const diameter = size || DEFAULT_SIZE;
  const { src, style, ...imageProps } = imageAvatarProps ?? {};
  const { hasFailed, fail } = usePictureFailure(src);

  if (loading) return <Skeleton width={diameter} height={diameter} radius="round" />;
  if (!src || hasFailed) return <LetterAvatar size={diameter} {...letterAvatarProps} />;
  return (
    <ObluneImage
      transition={0}
      {...imageProps}
      source={src}
      onError={fail}
      style={[
        { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: Color.GRAY },
        style,
      ]}
    />
  );
}
