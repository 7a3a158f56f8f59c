/*
 * Shows a sheet with one product and five stars, and saves the rating as soon as a star is
 * pressed. The press goes through rate, which fills the stars, shows the loader and sends the
 * rating. On success the sheet leaves and onSuccess gets the item with its rating; on failure a
 * message appears and the stars can be pressed again. A ref blocks presses during a save, while
 * the state decides what is drawn.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Loader } from "../../kit/Loader";
import { Overlay, useSheet } from "../../kit/Overlay";
import { StarButton } from "../../kit/StarButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ReminderProduct } from "../ReminderProduct";
import type { ReviewReminderItem } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { ReviewUtil } from "../ReviewUtil";
import { referenceOf } from "../reminderEvent";

export interface ReviewReminderScreenProps extends ScreenProps {
  item: ReviewReminderItem;
  /** The stars are saved, and there is room for more. */
  onSuccess: (review: { item: ReviewReminderItem; rating: number }) => void;
}

/** Asks a customer who has come back how a product is. */
export function ReviewReminderScreen({ navigator, item, onSuccess }: ReviewReminderScreenProps) {
  const { sheet, leaveFor } = useSheet();
  const [rating, setRating] = useState(0);
  // The empty string means nothing is under way. A new press replaces "failed" with "saving", so
  // the old message goes as the loader comes.
  const [state, setState] = useState<"" | "saving" | "failed">("");
  // Two quick presses can both come before a render, so the lock is a ref. It is released only on
  // failure: after a success it stays shut, and no second review goes out while the sheet leaves.
  const isSaving = useRef(false);
  const rate = async (star: number) => {
    if (isSaving.current) return;
    isSaving.current = true;
    // Fills the stars before the server has answered. After a press on 3, stars 1 to 3 are filled
    // and 4 and 5 keep the plain icon.
    setRating(star);
    setState("saving");
    try {
      await ReviewsService.createProductReview({ rating: star, ...referenceOf(item) });
      // Passes on star, not rating: in this closure rating still holds the value from before the
      // press.
      leaveFor(() => onSuccess({ item, rating: star }));
    } catch {
      isSaving.current = false;
      setState("failed");
    }
  };
  return (
    <Overlay {...sheet} navigator={navigator} accessibilityLabel={I18n.t("review_reminder_title")}>
      {() => (
        <View style={styles.content}>
          <ReminderProduct item={item} />
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("review_reminder_title")}
          </Text>
          <View style={styles.stars}>
            {[1, 2, 3, 4, 5].map((star) => (
              <StarButton
                key={star}
                index={star}
                size={38}
                source={rating >= star ? ReviewUtil.reviewStar(rating) : ThemeManager.icons.ratingStar()}
                onPress={(index) => void rate(index)}
              />
            ))}
          </View>
          <View aria-live="polite" style={styles.status}>
            {state === "saving" ? <Loader size={24} /> : null}
            {state === "failed" ? <Text style={styles.error}>{I18n.t("review_error_message")}</Text> : null}
          </View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 18,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 10),
  },
  title: { fontSize: 19, fontWeight: "bold", textAlign: "center" },
  stars: { flexDirection: "row", justifyContent: "center", gap: 16 },
  status: { minHeight: 30, alignItems: "center", justifyContent: "center" },
  error: { textAlign: "center", color: "$redColor" },
});
