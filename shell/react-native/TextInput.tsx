/*
 * Lets the text of input fields grow with the font scale, and leaves the web's own field in place
 * when that scale is 1.
 */
import type { Ref } from "react";
import type { TextInput as NativeTextInput, TextInputProps } from "react-native";
import { StyleSheet, TextInput as WebTextInput } from "react-native-web";
import { fontScale, grow } from "./fontScale";

function GrowingTextInput({ style, ...rest }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  return <WebTextInput {...rest} style={grow(StyleSheet.flatten(style) ?? {})} />;
}

/**
 * The wrapper must carry `State` itself.
 */
export const TextInput =
  fontScale === 1 ? WebTextInput : Object.assign(GrowingTextInput, { State: WebTextInput.State });
