import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Text } from "../Text";

/** The label of a deal. Its colours may be missing or empty. */
export interface DealTagData {
  text?: string;
  tag_color?: string;
  tag_text_color?: string;
}

export interface DealTagProps {
  dealTag: DealTagData;
  style?: StyleProp<ViewStyle>;
}

/** That a product has its price for a reason, in the server's colours. */
export function DealTag({ dealTag, style }: DealTagProps) {
  if (!dealTag.text) return null;
  const { defaultTagColor, defaultTagTextColor } = ThemeManager.colors;
  return (
    <View style={[styles.tag, { backgroundColor: dealTag.tag_color || defaultTagColor() }, style]}>
      <Text
        numberOfLines={1}
        style={[styles.text, { color: dealTag.tag_text_color || defaultTagTextColor() }]}
      >
        {dealTag.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    overflow: "hidden",
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderBottomStartRadius: 5,
    borderBottomEndRadius: 5,
  },
  text: { fontSize: 12, fontWeight: "bold" },
});
