/** Android itself brings the focus back. */
export function useFocusReturn() {}
