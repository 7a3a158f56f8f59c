/** The longest that a timer can wait, in milliseconds: longer ones fire at once. */
export const longestTimer = 2 ** 31 - 1;
