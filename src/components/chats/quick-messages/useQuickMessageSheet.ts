import { useRef } from 'react';

import type { BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';

export interface QuickMessageSheetData {
  profileId: number;
  /** Sent as soon as the sheet opens. */
  message?: string;
  /** Where the messages start. */
  sourceScreen: string;
}

/** The handle for a `QuickMessageSheet`, and the function that opens it. */
export function useQuickMessageSheet() {
  const quickMessagesBottomSheetRef = useRef<BottomSheetModalHandle<QuickMessageSheetData>>(null);
  return {
    quickMessagesBottomSheetRef,
    openQuickMessagesBottomSheet: (data: QuickMessageSheetData) =>
      quickMessagesBottomSheetRef.current?.present(data),
  };
}
