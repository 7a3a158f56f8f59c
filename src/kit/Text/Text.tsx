import { Text as NativeText, type TextProps } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { wholeLetters } from "./wholeLetters";

/** Every word of the app. The caller's style wins over the marketplace's base style. */
export function TextDefault({ style, ...rest }: TextProps) {
  const { styles } = ThemeManager;
  const base = Marketplace.isInstant() ? styles.instantBaseTextStyle() : styles.baseTextStyle();
  const props = { allowFontScaling: false, ...rest, style: [base, style] };
  return <NativeText {...props} style={wholeLetters(props)} />;
}
