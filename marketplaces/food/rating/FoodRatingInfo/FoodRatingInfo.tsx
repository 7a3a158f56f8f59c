/*
 * Shows the question about the food or the delivery with its stars, and below it the given answer
 * with a button to edit it. The mode decides which of the two ratings is read. Stars and button
 * both lead to the same rating screen through showRatingScreen: a star with its own number, the
 * button with the number already given.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { ratingWords } from "../ratingWords";
import type { RatedOrder } from "./RatedOrder";
import { RatingStars } from "./RatingStars";
import { showRatingScreen } from "./showRatingScreen";

/** Asks what the food or its delivery was like, and shows what the customer said. */
export function FoodRatingInfo(order: RatedOrder) {
  const { mode, rating } = order;
  // An order without a rating, or with only the other half rated, has 0 stars.
  const stars = (mode === "food" ? rating?.foodRating : rating?.deliveryRating) ?? 0;
  // Stars count from 1 and the words from 0, so 4 stars take `ratingWords[3]`. With 0 stars the
  // index is -1 and the word undefined, which leaves out the whole answer row with its edit
  // button.
  const word = ratingWords[stars - 1];
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{I18n.t(mode === "food" ? "food_rate_food" : "food_rate_delivery")}</Text>
      <RatingStars {...order} numOfSelected={stars} biggerSize />
      {word ? (
        <View style={styles.answer}>
          <Text style={styles.word}>{`${stars} · ${I18n.t(word)}`}</Text>
          <View style={styles.separator} />
          <Button
            title={I18n.t("food_rating_edit")}
            onPress={() => showRatingScreen(stars, order)}
            renderBefore={() => <Image source={ThemeManager.icons.ratingEdit()} style={styles.pencil} />}
            style={styles.edit}
            textStyle={styles.editText}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    gap: 14,
    paddingVertical: 18,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$foodBrightGray",
    borderRadius: 14,
  },
  title: { fontSize: "$increasedLargeFont", fontWeight: "600", color: "$foodChineseBlack" },
  answer: { flexDirection: "row", alignItems: "center", gap: 12 },
  word: { fontSize: "$increasedBaseFont", fontWeight: "bold", color: "$foodChineseBlack" },
  separator: { width: 1, height: 16, backgroundColor: "$foodBrightGray" },
  edit: { flexDirection: "row", alignItems: "center" },
  editText: { fontSize: "$increasedBaseFont", textDecorationLine: "underline", color: "$foodSlateGray" },
  pencil: { width: 12, height: 12, marginEnd: 4 },
});
