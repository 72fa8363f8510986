/** The ground of everything that belongs to the quiz's world cup. */
export const WORLD_CUP_GREEN = '#074a26';
