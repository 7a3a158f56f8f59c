/*
 * Draws a title that screen readers announce as a header, with separate styles for the box and the
 * text.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../../src/kit/Text";

export interface FoodHeaderTitleProps {
  title: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const FoodHeaderTitle = ({ title, style, textStyle }: FoodHeaderTitleProps) => (
  <View style={style}>
    <Text accessibilityRole="header" style={textStyle}>
      {title}
    </Text>
  </View>
);
