import type { Ref } from 'react';
import type { View } from 'react-native';
import type { SortableGridProps } from 'react-native-sortables';

interface MouseDrag {
  /** For the view around the grid. */
  areaRef?: Ref<View>;
  /** When a press becomes a drag. */
  activation?: Pick<SortableGridProps<unknown>, 'dragActivationDelay' | 'dragActivationFailOffset'>;
}

/** A phone has no mouse. */
export const useMouseDrag = (): MouseDrag => ({});
