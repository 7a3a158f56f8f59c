import type { TextStyle } from "react-native";

/** The text size that the customer has chosen in the browser's settings; 1 is the usual. */
export const fontScale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

/** Browsers leave texts with a size in points as they are; phones let them grow. */
export const grow = ({ fontSize, lineHeight, ...style }: TextStyle): TextStyle => ({
  ...style,
  ...(fontSize && { fontSize: fontSize * fontScale }),
  ...(lineHeight && { lineHeight: lineHeight * fontScale }),
});
