/*
 * Turns a list of badge codes into a row of themed icons. The index is part of each key, so a code
 * that comes twice still gives two distinct children.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

export interface FoodBadgesProps {
  /** Such as "spicy". */
  badges?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** What a dish or a restaurant is known for, in small pictures. */
export function FoodBadges({ badges = [], style }: FoodBadgesProps) {
  // Without badges there is no empty view that would still take up a gap or margin in the parent.
  if (badges.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {badges.map((badge, index) => (
        <Image key={`${badge}-${index}`} source={ThemeManager.icons.foodBadge(badge)} style={styles.badge} />
      ))}
    </View>
  );
}

/**
 * Four badges take 4 × 20 + 3 × 4 = 92 points.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 4 },
  badge: { width: 20, height: 20 },
});
