import { useContext } from 'react';

import { MainBottomSheetContext, StackedBottomSheetContext } from './bottomSheetContexts';

export const useBottomSheet = () => useContext(MainBottomSheetContext);
export const useStackedBottomSheet = () => useContext(StackedBottomSheetContext);
