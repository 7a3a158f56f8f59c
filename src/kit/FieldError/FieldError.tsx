import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../Text";

interface FieldErrorProps {
  error: string | undefined;
  /** The room under the field, which is kept free while nothing is wrong. */
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** What is wrong with a field. Screen readers say it as it appears. */
export const FieldError = ({ error, style, textStyle }: FieldErrorProps) => (
  <View style={style} accessibilityLiveRegion="polite">
    {error ? (
      <Text allowFontScaling style={textStyle}>
        {error}
      </Text>
    ) : null}
  </View>
);
