/**
 * Lists the stars in drawing order; starting at 1 leaves 0 for unrated.
 */
export const STARS = [1, 2, 3, 4, 5] as const;
