/*
 * Draws a button in two layers: a gradient box outside and a touchable inside it. The inner one
 * has no ground of its own unless the caller's `style` or the disabled state gives it one, so the
 * gradient shows through. While loading, a loader replaces the title and whatever `renderBefore`
 * draws.
 */
import type { ReactNode } from "react";
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { MoneyGradient } from "../MoneyGradient";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

export interface MoneyPrimaryButtonProps {
  title: string;
  onPress: () => void;
  /**
   * The title leaves the screen meanwhile but remains the accessibility label, so the button keeps
   * its name.
   */
  isLoading?: boolean;
  disabled?: boolean;
  /** The caller's own colours stay while it is disabled. */
  removeDefaultDisabledStyle?: boolean;
  /** Of the area inside: a ground of its own covers the coloured box. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Of the coloured box around it. */
  gradientStyle?: StyleProp<ViewStyle>;
  /** Before the title. */
  renderBefore?: () => ReactNode;
  /** All there is when absent. */
  width?: DimensionValue;
  testID?: string;
}

/**
 * Only the function is taken here; the colour itself is read in each render that needs it.
 */
const { zarnGrey3 } = MoneyThemeManager.colors;

/** Money's call to action. */
export function MoneyPrimaryButton(props: MoneyPrimaryButtonProps) {
  const { title, onPress, isLoading, disabled, renderBefore, width = "100%", testID } = props;
  // Fades box, ground and title together. With `removeDefaultDisabledStyle` the button is still
  // disabled but keeps its usual colours.
  const isFaded = disabled && !props.removeDefaultDisabledStyle;
  // The last colour wins: white, then the caller's, then the disabled grey. The loader takes its
  // colour from the same flattened list, so it matches the title it replaces, as with the dark
  // text of `outlinedLook`.
  const textStyle = [styles.title, props.textStyle, isFaded && styles.disabledTitle];
  return (
    <MoneyGradient
      color={isFaded ? zarnGrey3() : undefined}
      style={[styles.gradient, { width }, props.gradientStyle]}
    >
      <Touchable
        accessibilityLabel={title}
        disabled={disabled}
        isBusy={isLoading}
        onPress={onPress}
        style={[styles.button, props.style, isFaded && styles.disabled]}
        testID={testID}
      >
        {isLoading ? (
          <Loader color={String(StyleSheet.flatten(textStyle).color)} size={24} />
        ) : (
          <>
            {renderBefore?.()}
            <Text allowFontScaling style={textStyle}>
              {title}
            </Text>
          </>
        )}
      </Touchable>
    </MoneyGradient>
  );
}

/**
 * `flexGrow` stretches the touchable over the box's minimum height of 52, and `overflow` cuts a
 * ground with square corners to the box's rounded ones.
 */
const styles = MoneyStyleSheet.create({
  gradient: { minHeight: 52, borderRadius: 12, overflow: "hidden" },
  button: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
  },
  disabled: { backgroundColor: "$zarnGrey3" },
  title: {
    flexShrink: 1,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    textAlign: "center",
    color: "$whiteColor",
  },
  disabledTitle: { color: "$zarnGrey2" },
});
