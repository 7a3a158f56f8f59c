/*
 * Draws one search as a row that runs it when pressed. The type decides the right-hand end: a
 * suggested one has an arrow inside the pressed area, a recent one has a separate remove button.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTSearchItemProps {
  /**
   * Both the visible line, cut to one row, and the spoken label; the remove button's label has it
   * too.
   */
  text: string;
  /** A recent one can be removed. */
  type: "recent" | "suggested";
  onPress: () => void;
  /**
   * Required for either type, but called only from the remove button of a recent one.
   */
  onRemoveItem: () => void;
}

/**
 * The remove button is a sibling of the search button, not inside it, so removing an item doesn't
 * also run its search.
 */
export const HTSearchItem = ({ text, type, onPress, onRemoveItem }: HTSearchItemProps) => (
  <View style={styles.row}>
    <Touchable accessibilityLabel={text} onPress={onPress} style={styles.search}>
      <Image source={Icons.search()} style={styles.icon} />
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {type === "suggested" ? <Image source={Icons.navRightLarge()} style={styles.icon} /> : null}
    </Touchable>
    {type === "recent" ? (
      <Touchable
        accessibilityLabel={I18n.t("ht_search_remove", { text })}
        onPress={onRemoveItem}
        style={styles.remove}
      >
        <Image source={Icons.close()} style={styles.cross} />
      </Touchable>
    ) : null}
  </View>
);

/**
 * The cross measures 12 by 12, but the button around it is 36 by 44, which leaves more room for a
 * finger. The text takes the remaining width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: HTSpacing.level9 },
  search: { flex: 1, flexDirection: "row", alignItems: "center", gap: HTSpacing.level6, minHeight: 44 },
  icon: { width: 16, height: 16 },
  text: { flex: 1, color: HTColors.fontPrimary, fontSize: HTFontSizes.level7 },
  remove: { alignItems: "flex-end", justifyContent: "center", width: 36, height: 44 },
  cross: { width: 12, height: 12 },
});
