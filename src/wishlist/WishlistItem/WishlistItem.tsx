/*
 * Draws one wishlist as a row with its name, number of products, visibility icon and a checkbox.
 * The row only reflects isSelected and reports its code when pressed; the tick changes once the
 * parent passes a new value.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { accessIcon } from "../access";
import { Badge } from "../Badge";
import type { WishlistEntry } from "../WishlistService";

interface WishlistItemProps {
  wishlistItem: WishlistEntry;
  /**
   * The only source of the tick, used for both the picture and the state that a screen reader
   * announces.
   */
  isSelected: boolean;
  /**
   * Called with the list's code alone, so one handler can serve all the rows.
   */
  onPress: (wishlistCode: string) => void;
  /**
   * Applied after the row's own style, so it wins where the two set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A list that can be ticked for a product. */
export function WishlistItem({ wishlistItem, isSelected, onPress, style }: WishlistItemProps) {
  const { wishlistCode, wishlistName, isDefault, items } = wishlistItem;
  // Kept in a variable because the spoken label and the visible line both show it and must agree.
  const count = I18n.t("wishlist_items", { count: present(items).length });
  // These are functions, left uncalled here; only the one that fits isSelected is called below.
  const { checkbox2Checked, checkbox2Unchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={`${wishlistName}, ${count}`}
      accessibilityState={{ checked: isSelected }}
      onPress={() => onPress(wishlistCode)}
      style={[styles.row, style]}
    >
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {wishlistName}
          </Text>
          {isDefault ? <Badge text={I18n.t("default")} /> : null}
        </View>
        <View style={styles.line}>
          <Text style={styles.count}>{count}</Text>
          <Image source={accessIcon(wishlistItem)()} style={styles.access} />
        </View>
      </View>
      <Image source={isSelected ? checkbox2Checked() : checkbox2Unchecked()} style={styles.box} />
    </Touchable>
  );
}

/**
 * The texts take all the free width, which keeps the checkbox at the end of the row. The name may
 * shrink, so a long one is cut to its single line and leaves room for the badge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 10, paddingHorizontal: "$edgeSpacing" },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: "600" },
  count: { fontSize: 13, color: "$steelColor" },
  access: { width: 14, height: 14 },
  box: { width: 24, height: 24 },
});
