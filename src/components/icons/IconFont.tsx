/** There is no icon font: its glyphs are icons like the others. */
export { Icon as IconFont } from './Icon';
