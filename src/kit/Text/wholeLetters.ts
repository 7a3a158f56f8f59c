import { Dimensions, I18nManager, StyleSheet, type TextProps, type TextStyle } from "react-native";

/** How far the letters of the Arabic font reach below the middle of their line, in font sizes. */
const reach = 0.94;

const arabic = /[\u0600-\u06ff]/;

/**
 * Arabic letters reach below their line. A text that ends after some lines would cut their dots off, so it gets the
 * room for them, and keeps its size for all around it.
 */
export function wholeLetters({ style, numberOfLines, ...rest }: TextProps): TextProps["style"] {
  const { allowFontScaling, children } = rest;
  // Names may be Arabic in an English app, too.
  const isArabic = I18nManager.isRTL || (typeof children === "string" && arabic.test(children));
  if (!numberOfLines || !isArabic) return style;
  const flat: TextStyle = StyleSheet.flatten(style) ?? {};
  const { fontSize, lineHeight } = flat;
  if (!fontSize || !lineHeight) return style;
  const scale = allowFontScaling === false ? 1 : Dimensions.get("window").fontScale;
  const needed = Math.ceil((reach * fontSize - lineHeight / 2) * scale);
  const padding = flat.paddingBottom ?? flat.paddingVertical ?? flat.padding ?? 0;
  const margin = flat.marginBottom ?? flat.marginVertical ?? flat.margin ?? 0;
  if (typeof padding !== "number" || typeof margin !== "number" || needed <= padding) return style;
  const more = needed - padding;
  const grow = (length: TextStyle["height"]) => (typeof length === "number" ? length + more : length);
  const { height, minHeight, maxHeight } = flat;
  return {
    ...flat,
    paddingBottom: needed,
    marginBottom: margin - more,
    ...(height !== undefined && { height: grow(height) }),
    ...(minHeight !== undefined && { minHeight: grow(minHeight) }),
    ...(maxHeight !== undefined && { maxHeight: grow(maxHeight) }),
  };
}
