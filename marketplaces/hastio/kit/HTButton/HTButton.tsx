/*
 * A small filled button for a title, an optional icon and a busy state. A press passes through a
 * check of disabled before it reaches onPress. While isLoading is set, a spinner replaces both
 * icon and title, and the label for screen readers stays.
 */
import { ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

export interface HTButtonProps {
  title?: string;
  /** "icon" draws `icon` before the title; "secondary" is orange. */
  variant?: "primary" | "secondary" | "icon";
  /**
   * Ignored unless variant is "icon".
   */
  icon?: ImageSource;
  /**
   * Wins over the base look but not over the "secondary" variant, whose background is applied
   * after it.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Takes no press, and looks as ever. */
  disabled?: boolean;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  /** Says only that something is under way: a press counts all the same. */
  isLoading?: boolean;
  /** Where there is no title to read out. */
  accessibilityLabel?: string;
}

export function HTButton(props: HTButtonProps) {
  const { title, variant, icon, style, textStyle, disabled, onPress, isLoading } = props;
  // The disabled state reaches Touchable only as aria-disabled; what stops the press is the check
  // in onPress.
  return (
    <Touchable
      accessibilityLabel={props.accessibilityLabel ?? title}
      aria-disabled={disabled}
      onPress={() => !disabled && onPress?.()}
      style={[styles.button, style, variant === "secondary" && styles.secondary]}
    >
      {isLoading ? (
        <ActivityIndicator color={HTColors.fontLighter} />
      ) : (
        <>
          {variant === "icon" && <Image source={icon} style={styles.icon} />}
          {title ? <Text style={[styles.text, textStyle]}>{title}</Text> : null}
        </>
      )}
    </Touchable>
  );
}

/**
 * The names cross: the plain button is filled with HTColors.secondary, the "secondary" variant
 * with HTColors.primary. With flex-start the button is as wide as its content, not its column.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "flex-start",
    paddingHorizontal: HTSpacing.level6,
    paddingVertical: HTSpacing.level4,
    borderRadius: 18,
    backgroundColor: HTColors.secondary,
  },
  secondary: { backgroundColor: HTColors.primary },
  icon: { width: 16, height: 16 },
  text: {
    color: HTColors.fontLighter,
    fontSize: HTFontSizes.level6,
    fontWeight: "bold",
    textAlign: "center",
  },
});
