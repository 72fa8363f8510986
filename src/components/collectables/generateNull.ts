/** Empty slots for what is still loading. */
export const generateNull = (length: number) => Array.from({ length }, () => null);
