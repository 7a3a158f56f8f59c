/*
 * Draws a small chip with one line of text, such as "4 colours", for the first of the groups it is
 * given, and nothing where there is none.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Text } from "../Text";

/** Such as four colours. */
export interface VariantGroup {
  count?: number;
  group_title?: string;
}

interface VariantsProps {
  groups?: readonly VariantGroup[] | null;
  style?: StyleProp<ViewStyle>;
  /**
   * The chip's height of 16 and its line height of 14 do not grow with this.
   */
  fontSize?: number;
}

/** Says what a product can be chosen by, the first thing alone. */
export function Variants({ groups, style, fontSize = 12 }: VariantsProps) {
  // Null, a missing list and an empty one all end as undefined here.
  const group = Array.isArray(groups) ? groups[0] : undefined;
  if (!group) return null;
  return (
    <View style={[styles.chip, style]}>
      <Text numberOfLines={1} style={[ThemeManager.styles.semiboldTextStyle(), styles.text, { fontSize }]}>
        {group.count} {group.group_title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: "flex-start",
    height: 16,
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: () => ThemeManager.colors.whiteColor(0.85),
  },
  text: { lineHeight: 14, color: "$charcoalGreyColor" },
});
