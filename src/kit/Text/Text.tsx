import { createContext, useContext } from "react";
import { Text as NativeText, type TextProps } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { wholeLetters } from "./wholeLetters";

/** Whether the text around this one grows with the system's setting: then its words do, too. */
const GrowingText = createContext(false);

/** Every word of the app. The caller's style wins over the marketplace's base style. */
export function TextDefault({ style, ...rest }: TextProps) {
  const { styles } = ThemeManager;
  const base = Marketplace.isInstant() ? styles.instantBaseTextStyle() : styles.baseTextStyle();
  const isWithinGrowing = useContext(GrowingText);
  const { allowFontScaling = isWithinGrowing, children } = rest;
  const props = { ...rest, allowFontScaling, style: [base, style] };
  return (
    <NativeText {...props} style={wholeLetters(props)}>
      {allowFontScaling && typeof children === "object" ? (
        <GrowingText value={true}>{children}</GrowingText>
      ) : (
        children
      )}
    </NativeText>
  );
}
