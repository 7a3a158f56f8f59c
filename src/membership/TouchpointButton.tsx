import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import type { PictureSource } from "../theme/Icons";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import type { VIPTouchpointButton } from "./TouchpointPages";

/** A way on that the server has no words for, beside the one that most customers want. */
export const secondary = (text: string): VIPTouchpointButton => {
  const { whiteColor, zarnGrey3, zarnBlack } = ThemeManager.colors;
  return { text, color: whiteColor(), borderColor: zarnGrey3(), textColor: zarnBlack() };
};

interface Props {
  button: VIPTouchpointButton;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  icon?: () => PictureSource;
  /** Shares a row with others. */
  isNarrow?: boolean;
  /** In place of the server's colours, for as long as it can't be pressed. */
  isGrey?: boolean;
}

/** A button in the words and colours of the server. */
export function TouchpointButton({ button, onPress, disabled, isLoading, icon, isNarrow, isGrey }: Props) {
  const { text, color, borderColor = color, textColor } = button;
  const { zarnBlack, whiteColor } = ThemeManager.colors;
  const background = { backgroundColor: color || zarnBlack(), borderColor: borderColor || zarnBlack() };
  return (
    <Button
      title={text}
      disabled={disabled}
      isLoading={isLoading}
      loaderColor={textColor}
      renderBefore={icon && (() => <Image source={icon()} resizeMode="contain" style={styles.icon} />)}
      onPress={onPress}
      style={[
        styles.button,
        background,
        isNarrow && styles.narrow,
        disabled && (isGrey ? styles.grey : styles.dimmed),
      ]}
      innerStyle={styles.inner}
      textStyle={[styles.text, { color: textColor || whiteColor() }, disabled && isGrey && styles.greyText]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 8,
  },
  narrow: { flex: 1 },
  dimmed: { opacity: 0.5 },
  grey: { borderColor: "$zarnGrey4", backgroundColor: "$zarnGrey4" },
  inner: { flexShrink: 1 },
  text: { textAlign: "center", textTransform: "uppercase", fontSize: 14, fontWeight: "bold" },
  greyText: { color: "$zarnGrey1" },
  icon: { width: 20, height: 20 },
});
