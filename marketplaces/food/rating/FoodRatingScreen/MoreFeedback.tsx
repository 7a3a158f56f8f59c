/*
 * Leads to the overlay in which a review is written, and shows the review once there is one. The
 * text isn't kept here: it comes in as review, goes to the overlay and returns through setReview,
 * after which the parent draws this anew. Food and delivery share the code and differ by mode,
 * which picks the title and is passed on.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodAnalytics } from "../../FoodAnalytics";
import { LONGEST_REVIEW } from "../LONGEST_REVIEW";

interface Props {
  navigator: ScreenNavigator;
  orderNr: string;
  mode: "food" | "delivery";
  outletName: string;
  review: string;
  /**
   * Handed to the overlay as its onDismiss, so the new text arrives here from there.
   */
  setReview: (review: string) => void;
}

/** The way to a written review, which then stands here. */
export function MoreFeedback({ navigator, orderNr, mode, outletName, review, setReview }: Props) {
  const title = I18n.t(mode === "food" ? "food_feedback_food" : "food_feedback_delivery");
  // Serves the first writing and a later change alike: the overlay is given the current review,
  // even an empty one.
  const write = () => {
    FoodAnalytics.trackRatingFeedback({ orderNr });
    void navigator.showOverlay({
      screen: "zarn.FoodRatingFeedbackScreen",
      passProps: { review, outletName, mode, onDismiss: setReview },
    });
  };
  // An empty text counts as no review, so clearing a review brings this entry back.
  if (!review) {
    return (
      <Touchable accessibilityLabel={title} onPress={write} style={styles.entry}>
        <Image source={ThemeManager.icons.foodFeedback()} resizeMode="contain" style={styles.icon} />
        <Text style={styles.link}>{title}</Text>
      </Touchable>
    );
  }
  // The counter sets the length against the limit, so "Good" gives 4/200. length counts UTF-16
  // units, by which many emoji count as two.
  return (
    <View style={styles.review}>
      <Text style={styles.title}>{title}</Text>
      <Touchable accessibilityLabel={`${title}: ${review}`} onPress={write} style={styles.box}>
        <Text style={styles.text}>{review}</Text>
      </Touchable>
      <Text style={styles.counter}>{`${review.length}/${LONGEST_REVIEW}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 24 },
  icon: { width: 20, height: 20 },
  link: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
  review: { gap: 8 },
  title: { fontSize: 15, fontWeight: "600", color: "$foodChineseBlack" },
  box: { padding: 12, borderWidth: 1, borderColor: "$borderColor", borderRadius: 12 },
  text: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  counter: { textAlign: "right", fontSize: 12, color: "$foodSlateGray" },
});
