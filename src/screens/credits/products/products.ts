import { Color } from '#/theme/Color';

export type ProductKind = 'blast' | 'vuviv';

export const PRODUCT_LOOKS = {
  blast: {
    picture: require('#/assets/images/blast.webp') as number,
    color: Color.PURPLE,
    ground: Color.PURPLE_10,
    /** For texts, which the colour itself would be too dark for. */
    ink: Color.PURPLE_DARK,
  },
  vuviv: {
    picture: require('#/assets/images/vuviv.webp') as number,
    color: Color.VUVIV_PINK,
    ground: Color.VUVIV_PINK_10,
    ink: Color.PINK,
  },
};
