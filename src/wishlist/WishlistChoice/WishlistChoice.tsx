/*
 * Draws the customer's wishlists as rows with checkboxes inside a scroll area of limited height,
 * and below it a button that begins another list. No state is kept here: the caller hands in the
 * lists and the ticked codes, hears of presses through the callbacks, and passes new codes to have
 * the rows redrawn.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { ScrollView } from "../../kit/ScrollView";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { WishlistItem } from "../WishlistItem";
import type { WishlistEntry } from "../WishlistService";

interface WishlistChoiceProps {
  /**
   * Shown in this order. The codes serve as React keys, so no two entries may share one.
   */
  lists: readonly WishlistEntry[];
  /**
   * Codes, not entries; a code that matches none of the lists simply ticks no row.
   */
  ticked: readonly string[];
  /**
   * Gets the row's code whether it was ticked or not, so the caller works out which way to toggle.
   */
  onPress: (wishlistCode: string) => void;
  /**
   * Its button stands outside the scroll area and doesn't scroll away with the rows.
   */
  onCreatePress: () => void;
  /** Of the rows, as a part of the screen's height. */
  height: number;
}

/** The lists to tick for a product, and a way to begin another. */
export function WishlistChoice({ lists, ticked, onPress, onCreatePress, height }: WishlistChoiceProps) {
  return (
    <>
      <ScrollView offsetHeader="none" style={{ maxHeight: height * ThemeManager.metrics.screenHeight() }}>
        {lists.map((list) => (
          <WishlistItem
            key={list.wishlistCode}
            wishlistItem={list}
            isSelected={ticked.includes(list.wishlistCode)}
            onPress={onPress}
          />
        ))}
      </ScrollView>
      <Button
        title={I18n.t("new_wishlist_button_title")}
        onPress={onCreatePress}
        renderBefore={() => (
          <View style={styles.circle}>
            <Image source={ThemeManager.icons.plus()} style={styles.plus} />
          </View>
        )}
        style={styles.create}
        textStyle={styles.createText}
      />
    </>
  );
}

/**
 * The circle's radius of 14 is half of its 28 sides, so these numbers must change together to keep
 * it round.
 */
const styles = StyleSheet.create({
  create: {
    flexDirection: "row",
    justifyContent: "flex-start",
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$zarnGrey4",
  },
  createText: { fontSize: 15, fontWeight: "600", color: "$accentColor" },
  circle: {
    width: 28,
    height: 28,
    marginEnd: 10,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
  },
  plus: { width: 14, height: 14, tintColor: "$accentColor" },
});
