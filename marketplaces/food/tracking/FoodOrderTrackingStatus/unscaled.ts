/** For the server's texts with mark-up, which stand in places of a fixed size. */
export const unscaled = { allowFontScaling: false };
