/*
 * Draws a button that runs the `reorder` it is given and shows a loader until that has finished. A
 * press is ignored while an earlier one is still running, and a failure is shown as the general
 * error message.
 */
import { useRef, useState } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { Button } from "../../../src/kit/Button";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { useIsHere } from "../../../src/utils/useIsHere";

export interface ReorderButtonProps {
  title: string;
  /** Puts what was in an order into the cart. A failure is told. */
  reorder: (isHere: () => boolean) => Promise<void>;
  icon?: () => ImageSource;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  loaderColor?: string;
}

/** Orders the same again, once for each press that finds it at rest. */
export function ReorderButton({ title, reorder, icon, style, textStyle, loaderColor }: ReorderButtonProps) {
  const [isLoading, setLoading] = useState(false);
  // A ref beside the state, because state changes only with the next render: two quick presses
  // would both still read `isLoading` as false, and the order would go into the cart twice.
  const isAtWork = useRef(false);
  const isHere = useIsHere();

  const press = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setLoading(true);
    try {
      await reorder(isHere);
    } catch (failure) {
      // After the customer has left, a failure stays silent, so that no message pops up over
      // another screen.
      if (isHere()) showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, since the catch above doesn't throw again. Without
    // it the button would stay blocked after an error.
    isAtWork.current = false;
    setLoading(false);
  };
  return (
    <Button
      title={title}
      isLoading={isLoading}
      loaderColor={loaderColor}
      onPress={() => void press()}
      renderBefore={() => (icon && !isLoading ? <Image source={icon()} style={styles.icon} /> : null)}
      style={[styles.button, style]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

/**
 * Only defaults: the caller's `style` and `textStyle` come later in their arrays and win.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    height: 45,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 8,
  },
  icon: { width: 18, height: 18 },
  text: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
