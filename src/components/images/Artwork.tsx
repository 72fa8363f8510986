import { Color } from '#/theme/Color';
import { ObluneImage } from './ObluneImage';

interface Props {
  uri?: string | null;
  imageSize: number;
  radius?: number;
}

export const Artwork = ({ uri, imageSize, radius = 4 }: Props) => (
  <ObluneImage
    source={uri}
    style={{ width: imageSize, height: imageSize, borderRadius: radius, backgroundColor: Color.GRAY_30 }}
  />
);
