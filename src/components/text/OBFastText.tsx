/** For the rows of long lists. `OBText` is one view already, so there is nothing lighter to draw. */
export { OBText as OBFastText } from './OBText';
