/** There is no icon font: its glyphs are icons like any other. */
export { Icon as IconFont } from './Icon';
