/*
 * Dresses the kit's Toast for the game, with an icon and a colour that tell success from failure.
 * It keeps no state: the message, onHide and renderRight go straight on to Toast.
 */
import type { ReactNode } from "react";
import { Image } from "../../kit/Image";
import { Toast } from "../../kit/Toast";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  message: string;
  /**
   * Left out, the toast counts as a success.
   */
  isError?: boolean;
  onHide: () => void;
  /** Nothing shows through, where texts lie behind it. */
  isSolid?: boolean;
  renderRight?: () => ReactNode;
}

/** What has come of something, in green or red over the bottom of a page. */
export function GameToast({ message, isError, onHide, isSolid, renderRight }: Props) {
  const { icons } = ThemeManager;
  return (
    <Toast
      message={message}
      position="bottom"
      numberOfLines={2}
      onHide={onHide}
      renderLeft={() => (
        <Image source={isError ? icons.zurToastClose() : icons.zurToastCheckmark()} style={styles.icon} />
      )}
      renderRight={renderRight}
      style={[styles.toast, isError ? styles.error : styles.success, isSolid && solid(isError)]}
      messageStyle={styles.text}
    />
  );
}

/**
 * Stands last in the style list, so its background replaces the see-through one, which has an
 * opacity of 0.85 for success and 0.9 for an error.
 */
const solid = (isError = false) => {
  const { zarnSystemRed, zarnSystemGreen } = ThemeManager.colors;
  return { backgroundColor: isError ? zarnSystemRed() : zarnSystemGreen() };
};

/**
 * Screens up to 360 wide get a text size of 14, wider ones 15.
 */
const styles = StyleSheet.create({
  toast: { start: 16, end: 16, bottom: "$safeAreaBottomSpacing + 16", paddingHorizontal: 12 },
  success: { backgroundColor: () => ThemeManager.colors.zarnSystemGreen(0.85) },
  error: { backgroundColor: () => ThemeManager.colors.zarnSystemRed(0.9) },
  icon: { width: 20, height: 20, marginEnd: 8 },
  text: { fontSize: () => (ThemeManager.metrics.screenWidth() <= 360 ? 14 : 15), color: "$whiteColor" },
});
