import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';

/** The room below a form sheet's last part. */
export const useFormSheetBottomPadding = (extra = 0) => useVerticalInsets().bottom + extra;
