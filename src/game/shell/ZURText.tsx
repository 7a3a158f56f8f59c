/*
 * Renders a text in the game's base style, with a heavier one on request; the caller's `style`
 * comes last and so wins over both.
 */
import type { TextProps } from "react-native";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ZURTextProps extends TextProps {
  weight?: "semibold" | "medium";
}

/** Every word of the game's own screens. */
export function ZURText({ weight, style, ...rest }: ZURTextProps) {
  const { styles } = ThemeManager;
  return (
    <Text
      {...rest}
      style={[
        styles.zurBaseTextStyle(),
        weight === "semibold" && styles.zurSemiboldTextStyle(),
        weight === "medium" && styles.zurMediumTextStyle(),
        style,
      ]}
    />
  );
}
