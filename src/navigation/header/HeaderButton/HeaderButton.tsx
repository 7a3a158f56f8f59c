import type { StyleProp, TextStyle } from "react-native";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  text: string;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

export function HeaderButton({ text, onPress, textStyle }: Props) {
  return (
    <Touchable accessibilityLabel={text} onPress={() => onPress?.()} style={styles.button}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  text: { fontSize: 14, color: "$accentColor" },
});
