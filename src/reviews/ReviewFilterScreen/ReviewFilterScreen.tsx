/*
 * Lets the reader choose star ratings in a sheet and hands the choice to the opener. The choice is
 * kept in local state that starts from the ratings in force, so toggling pills changes nothing
 * outside the sheet. Both buttons go through the same step, which reports a list and then closes
 * the sheet. The clear button reports an empty list, whatever is selected at that moment.
 */
import { useState } from "react";
import { View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ProductRating } from "../ProductRating";

export interface ReviewFilterScreenProps extends ScreenProps {
  /**
   * The ratings in force when the sheet opens. They are read as a starting value only: a later
   * change of this prop doesn't reach the selection.
   */
  ratings: readonly number[];
  /**
   * Gets the whole new choice and not the difference from the old one. The list may be empty.
   */
  onApply: (ratings: readonly number[]) => void;
}

/** Which stars to read about. */
export function ReviewFilterScreen({ navigator, ratings, onApply }: ReviewFilterScreenProps) {
  const { sheet, close } = useSheet();
  // Shares the opener's array at first. That is harmless to the opener, because toggling builds
  // new arrays and never changes this one.
  const [selected, setSelected] = useState(ratings);
  // Works on the latest state, so quick presses in a row all count. Ratings stay in the order of
  // pressing and are not sorted: from [4], a press on 2 gives [4, 2], and a press on 4 then gives
  // [2].
  const toggle = (rating: number) =>
    setSelected((now) => (now.includes(rating) ? now.filter((one) => one !== rating) : [...now, rating]));
  // Takes the list as an argument because clearing must not wait for a state change: setting the
  // selection to [] and then reading it in the same press would still give the old one.
  const apply = (chosen: readonly number[]) => {
    onApply(chosen);
    close();
  };
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("review_filter_title")}
          </Text>
          <Text style={styles.section}>{I18n.t("review_filter_ratings_title")}</Text>
          <View style={styles.pills}>
            {[1, 2, 3, 4, 5].map((rating) => {
              // Drives both the border and aria-checked, so what is seen and what is read aloud
              // agree.
              const isSelected = selected.includes(rating);
              return (
                <Touchable
                  key={rating}
                  accessibilityRole="checkbox"
                  accessibilityLabel={I18n.t("rating_stars", { count: rating })}
                  aria-checked={isSelected}
                  onPress={() => toggle(rating)}
                  style={[styles.pill, isSelected && styles.selected]}
                >
                  <ProductRating rating={rating} />
                </Touchable>
              );
            })}
          </View>
          <View style={styles.buttons}>
            <PrimaryButton
              isOutlined
              title={I18n.t("review_filter_clear_button_text").toUpperCase()}
              onPress={() => apply([])}
            />
            <PrimaryButton
              title={I18n.t("review_filter_apply_button_text").toUpperCase()}
              onPress={() => apply(selected)}
              style={styles.apply}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopStartRadius: 10,
    borderTopEndRadius: 10,
    padding: "$edgeSpacing",
    // Without a safe area the bottom gets the same spacing as the other sides.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  title: { fontSize: 18, fontWeight: "bold" },
  section: { marginTop: 18, marginBottom: 10, fontSize: 14, fontWeight: "600" },
  pills: { flexDirection: "row", justifyContent: "space-between", gap: 6 },
  pill: {
    flex: 1,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "#DADCE3",
    borderRadius: 8,
  },
  selected: { borderColor: "$accentColor" },
  buttons: { flexDirection: "row", gap: 12, marginTop: 24 },
  apply: { flex: 1 },
});
