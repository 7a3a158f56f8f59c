import type { StyleProp, TextStyle } from "react-native";
import { HtmlView } from "../../kit/HtmlView";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** A text with bold parts, in the game's own type. */
export const GameHtml = ({ value, style }: { value: string; style?: StyleProp<TextStyle> }) => (
  <HtmlView value={value} stylesheet={{ p: [ThemeManager.styles.zurBaseTextStyle(), styles.text, style] }} />
);

const styles = StyleSheet.create({ text: { color: "$whiteColor" } });
