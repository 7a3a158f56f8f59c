import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ThemeManager } from "../../../theme/ThemeManager";

export interface ReturnabilityProps {
  /** A button that unfolds what this means. */
  showMoreInfo?: boolean;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** Says that an item can't be returned. */
export function Returnability({ style, textStyle, iconStyle }: ReturnabilityProps) {
  return (
    <View style={[{ flexDirection: "row", alignItems: "center", gap: 12 }, style]}>
      <Image source={ThemeManager.icons.returnability()} style={[{ width: 18, height: 18 }, iconStyle]} />
      <Text allowFontScaling style={[{ fontSize: 14 }, textStyle]}>
        {I18n.t("product_cannot_be_returned")}
      </Text>
    </View>
  );
}
