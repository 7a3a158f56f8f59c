/*
 * Draws a gradient pill whose middle is covered by dark content, which leaves a ring, and makes it
 * touchable if there is something to press.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";

interface Props {
  /** Of the ring. */
  colors?: readonly string[];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pill with a bright ring around dark content. Without a press handler it only shows something. */
export function ZURGradientButton({ colors = colours.gold, onPress, style, contentStyle, children }: Props) {
  // The colours run from the top right corner to the bottom left.
  const ring = (
    <platform.views.Gradient colors={colors} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={styles.ring}>
      <View style={[styles.content, contentStyle]}>{children}</View>
    </platform.views.Gradient>
  );
  // A plain view can't be pressed, so a pill that only shows something doesn't react to touch.
  if (typeof onPress !== "function") return <View style={style}>{ring}</View>;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={style}>
      {ring}
    </Touchable>
  );
}

/**
 * The gradient's padding of 3 is the ring's thickness: content at its least height of 36 makes a
 * pill 42 high. The content needs its own background, or the gradient would show through it.
 */
const styles = StyleSheet.create({
  ring: { padding: 3, borderRadius: 100 },
  content: {
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 100,
    backgroundColor: colours.panel,
  },
});
