import type { Ref } from "react";
import type { Text as NativeText, TextProps, TextStyle } from "react-native";
import { StyleSheet, Text as WebText } from "react-native-web";
import { I18nManager } from "./I18nManager";

const swapped = { left: "right", right: "left" } as const;

/** Phones turn the sides of texts round with the direction of reading; browsers take them as they stand. */
function MirroredText({ style, ...rest }: TextProps & { ref?: Ref<NativeText> }) {
  const flat: TextStyle = StyleSheet.flatten(style) ?? {};
  const side = flat.textAlign;
  const turned = side === "left" || side === "right" ? { ...flat, textAlign: swapped[side] } : flat;
  return <WebText {...rest} style={turned} />;
}

export const Text = I18nManager.isRTL ? MirroredText : WebText;
