import Svg, { Path } from 'react-native-svg';

import { useLocalization } from '#/hooks/localization/useLocalization';

const WIDTH = 361;
const HEIGHT = 150;
const GOT =
  'M35.5 0H116V25H57a10.5 10.5 0 0 0 0 21H84V40H66V32H116V71H35.5a35.5 35.5 0 0 1 0 -71zM158 0H203a35.5 35.5 0 0 1 0 71H158a35.5 35.5 0 0 1 0 -71zM171.5 31.5a16 16 0 1 0 32 0a16 16 0 1 0 -32 0zM245 0H361V27H325V71H281V27H245z';
const EM =
  'M0 79H36V97L18 117H4L12 97H0zM43 79H177V99H88V104.5H172V124.5H88V130H177V150H43zM184 79H237L272.5 117L308 79H361V150H315V115L287 143H258L230 115V150H184z';

/** The words over a collected release, at a given width. */
export function GotEmSvg({ width, color }: { width: number; color: string }) {
  const { t } = useLocalization();
  return (
    <Svg
      role="img"
      aria-label={t('labels.gotEm')}
      width={width}
      height={(width * HEIGHT) / WIDTH}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
    >
      <Path fill={color} fillRule="evenodd" d={GOT + EM} />
    </Svg>
  );
}
