import { Pressable, type StyleProp, type TextStyle } from "react-native";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  text: string;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

export function HeaderButton({ text, onPress, textStyle }: Props) {
  return (
    <Pressable accessibilityRole="button" onPress={() => onPress?.()} style={styles.button}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  text: { fontSize: 14, color: "$accentColor" },
});
