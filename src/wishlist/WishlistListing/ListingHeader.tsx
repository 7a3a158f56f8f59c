/*
 * Draws the bar above a wishlist's products: the count, a visibility icon, a badge for the default
 * list, and round buttons for sharing and for more options. It holds no state and opens nothing
 * itself; both presses go to the caller.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { type PictureSource, ThemeManager } from "../../theme/ThemeManager";
import { accessIcon, isPublic } from "../access";
import { Badge } from "../Badge";
import type { WishlistEntry } from "../WishlistService";

interface Props {
  /**
   * May be missing. The badge is then left out, while the count, the icon and the buttons are
   * still drawn.
   */
  list?: WishlistEntry;
  /**
   * Passed separately from the list, because the listing takes it from the total in its first
   * fetched page.
   */
  count: number;
  onSharePress: () => void;
  onOptionsPress: () => void;
}

/**
 * An icon in a circle with no visible text, so the label is all that a screen reader has to name
 * it by. The styles constant stands further down, which works because it is read only on drawing.
 */
const RoundButton = ({
  icon,
  label,
  onPress,
}: {
  icon: PictureSource;
  label: string;
  onPress: () => void;
}) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={styles.button}>
    <Image source={icon} style={styles.buttonIcon} />
  </Touchable>
);

/** How much is on a list and who sees it, with what can be done with the list. */
export function ListingHeader({ list, count, onSharePress, onOptionsPress }: Props) {
  const { icons } = ThemeManager;
  // The visibility icon carries its own spoken label, since no text beside it says whether the
  // list is public.
  return (
    <View style={styles.row}>
      <Text style={styles.count}>{I18n.t("wishlist_items", { count })}</Text>
      <Image
        source={accessIcon(list)()}
        accessibilityLabel={I18n.t(isPublic(list) ? "wishlist_public" : "wishlist_private")}
        style={styles.access}
      />
      {list?.isDefault ? <Badge text={I18n.t("default")} /> : null}
      <View style={styles.end}>
        <RoundButton
          icon={icons.shareDetails()}
          label={I18n.t("wishlist_share_title")}
          onPress={onSharePress}
        />
        <RoundButton icon={icons.optionsIcon()} label={I18n.t("more_options")} onPress={onOptionsPress} />
      </View>
    </View>
  );
}

/**
 * The end block takes the remaining width and aligns its buttons to the far side. A button's
 * radius of 18 is half of its 36 sides, which makes it round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: "$edgeSpacing", paddingVertical: 10 },
  count: { fontSize: 14, fontWeight: "600" },
  access: { width: 16, height: 16, marginHorizontal: 6 },
  end: { flex: 1, flexDirection: "row", justifyContent: "flex-end", gap: 10 },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$zarnGrey4",
  },
  buttonIcon: { width: 18, height: 18 },
});
