import { Color } from '#/theme/Color';
import { Font } from '#/theme/FontStyles';

interface Phone {
  width: number;
  height: number;
  statusBarHeight: number;
  time: string;
}

const SIGNAL_AND_BATTERY = encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="44" height="12" fill="${Color.WHITE_95_SOLID}">` +
    '<path d="M0 11.5 14 .5v11z"/><rect x="24" y="2.5" width="12" height="7" rx="1.5"/><path d="M42 4v4a2 2 0 0 0 0-4z"/>' +
    `<rect x="21.5" y=".5" width="18" height="11" rx="3" fill="none" stroke="${Color.WHITE_50}"/></svg>`,
);

/**
 * Otherwise the browser scrolls the whole app to a field that takes the focus while its screen is still
 * sliding in.
 */
export const ROOT_STYLES = '#root { overflow: clip; }';

/**
 * Turns the page's body into the phone. Its transform makes it the containing block of everything with a
 * fixed position, so that dialogs and sheets that libraries add to the body stay inside the phone as well.
 */
export const phoneStyles = ({ width, height, statusBarHeight, time }: Phone) => `
html {
  display: flex;
  align-items: center;
  justify-content: center;
  overflow: hidden;
  background: radial-gradient(circle at 50% 40%, ${Color.BLACK_86_SOLID}, ${Color.BLACK_95_SOLID} 70%);
}
body {
  position: relative;
  flex: none;
  width: ${width}px;
  height: ${height}px;
  margin: 0;
  overflow: clip;
  transform: translate(0);
  border-radius: 44px;
  background: ${Color.BLACK};
  box-shadow: 0 0 0 1px ${Color.WHITE_10}, 0 0 0 8px ${Color.BLACK}, 0 0 0 9px ${Color.WHITE_10}, 0 24px 80px 8px ${Color.BLACK_60};
}
body::before, body::after {
  position: absolute;
  top: 0;
  height: ${statusBarHeight}px;
  pointer-events: none;
  z-index: 10001;
}
body::before {
  content: '${time}' / '';
  left: 32px;
  font: 15px/${statusBarHeight}px ${Font.BOLD}, sans-serif;
  font-variant-numeric: tabular-nums;
  color: ${Color.WHITE_95_SOLID};
}
body::after {
  content: '';
  right: 28px;
  width: 44px;
  background: url("data:image/svg+xml,${SIGNAL_AND_BATTERY}") center no-repeat;
}
`;
