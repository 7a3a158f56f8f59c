/*
 * Chooses once, at load, between the plain web text and a wrapper that adjusts the style. The
 * wrapper is used only when reading from right to left or a font scale other than 1 calls for it.
 */
import type { Ref } from "react";
import type { Text as NativeText, TextProps, TextStyle } from "react-native";
import { StyleSheet, Text as WebText } from "react-native-web";
import { fontScale, grow } from "./fontScale";
import { I18nManager } from "./I18nManager";
import "./Text.css";

const swapped = { left: "right", right: "left" } as const;

/** Phones turn the sides of texts round with the direction of reading, and let texts grow. */
function PhoneText({ style, allowFontScaling = true, ...rest }: TextProps & { ref?: Ref<NativeText> }) {
  const flat: TextStyle = StyleSheet.flatten(style) ?? {};
  const side = flat.textAlign;
  // Only the explicit sides change places: left becomes right, while center and the others pass as
  // they are.
  const isTurned = I18nManager.isRTL && (side === "left" || side === "right");
  const turned = isTurned ? { ...flat, textAlign: swapped[side] } : flat;
  const { numberOfLines: lines = 0 } = rest;
  return (
    <WebText
      {...rest}
      {...(I18nManager.isRTL && lines > 1 && { dataSet: { lines } })}
      style={allowFontScaling ? grow(turned) : turned}
    />
  );
}

export const Text = I18nManager.isRTL || fontScale !== 1 ? PhoneText : WebText;
