/*
 * Draws the centred title of the directions screen on a white bar, looking its text up at each
 * rendering so that it follows the chosen language.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodHeaderTitle } from "../../FoodHeaderTitle";

const FoodOutletDirectionsTitle = () => (
  <FoodHeaderTitle title={I18n.t("food_directions")} style={styles.bar} textStyle={styles.title} />
);
export default FoodOutletDirectionsTitle;

const styles = StyleSheet.create({
  bar: { justifyContent: "center", backgroundColor: "$whiteColor" },
  title: { fontSize: 17, fontWeight: "bold", color: "$foodChineseBlack" },
});
