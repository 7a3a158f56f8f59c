/*
 * Draws the wheel's black pill button on top of the shared haptic one. It translates its own few
 * props into those of `HapticsButton` and leaves pressing, loading and disabling to it. The shared
 * `feel` props are spread first, so a prop named after them wins.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { HapticsButton } from "../../kit/HapticsButton";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { feel } from "../feel";

interface Props {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  size?: "large";
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  renderBefore?: () => ReactNode;
  renderAfter?: () => ReactNode;
}

export function SpinTheWheelButton(props: Props) {
  const { title, onPress, disabled, loading, size, style, textStyle, renderBefore, renderAfter } = props;
  // Later styles win: a large disabled button keeps its height of 56 and only turns grey, and the
  // caller's `style` can override both.
  const isLarge = size === "large";
  return (
    <HapticsButton
      {...feel}
      title={title}
      onPress={onPress}
      disabled={disabled}
      isLoading={loading}
      loaderColor={ThemeManager.colors.whiteColor()}
      renderBefore={renderBefore}
      renderAfter={renderAfter}
      style={[styles.button, isLarge && styles.large, disabled && styles.disabled, style]}
      textStyle={[styles.text, isLarge && styles.largeText, textStyle]}
    />
  );
}

/**
 * A radius of 100 is more than half of either minimum height, 22 or 28, so the ends stay round.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 24,
    borderRadius: 100,
    backgroundColor: "$blackColor",
  },
  large: { minHeight: 56, minWidth: 200, paddingHorizontal: 40 },
  disabled: { backgroundColor: "#8492A7" },
  text: { fontSize: 16, fontWeight: "600", textTransform: "uppercase", color: "$whiteColor" },
  largeText: { fontSize: 20 },
});
