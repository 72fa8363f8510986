export { IconButton as IconFontButton } from './IconButton';
