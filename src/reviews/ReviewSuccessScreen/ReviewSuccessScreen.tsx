/*
 * Thanks the customer after a review and offers two ways on. One button tells the caller through
 * onReviewSuccess and pops the stack to its root; the other dismisses the modal and leaves the
 * callback alone. The screen holds no state of its own.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNoWayBack } from "../../navigation/useNoWayBack";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ReviewSuccessScreenProps extends ScreenProps {
  /**
   * Called just before the pop to the root, and not when the customer chooses the orders instead.
   */
  onReviewSuccess?: () => void;
}

/** The end of a review of the first generation: on to the next item, or back to the order. */
export const ReviewSuccessScreen: ScreenComponent = (props: ReviewSuccessScreenProps) => {
  const { navigator, onReviewSuccess } = props;
  useNoWayBack();
  // The callback runs first, so whatever it starts is under way before the screens above the root
  // are popped. It isn't awaited, and if it throws, the pop doesn't happen.
  const backToReviews = () => {
    onReviewSuccess?.();
    void navigator.popToRoot();
  };
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <Image source={ThemeManager.images.reviewSuccess()} resizeMode="contain" style={styles.picture} />
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("review_success_title")}
      </Text>
      <Text style={styles.text}>{I18n.t("review_success_text")}</Text>
      <View style={styles.buttons}>
        <PrimaryButton title={I18n.t("review_success_back_to_reviews")} onPress={backToReviews} />
        <Button
          title={I18n.t("review_success_back_to_orders")}
          onPress={() => void navigator.dismissModal()}
          style={styles.orders}
          textStyle={styles.link}
        />
      </View>
    </ScreenView>
  );
};
// The swipe back and the top bar are both turned off, so that the customer isn't offered a return
// to the step before this one.
ReviewSuccessScreen.options = () => ({ popGesture: false, topBar: { visible: false } });

const styles = StyleSheet.create({
  screen: { alignItems: "center", justifyContent: "center", gap: 12, paddingHorizontal: "$edgeSpacing" },
  picture: { width: 180, height: 160 },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center" },
  text: { textAlign: "center" },
  buttons: { alignSelf: "stretch", gap: 8, marginTop: 16 },
  orders: { alignItems: "center", justifyContent: "center", minHeight: 44 },
  link: { color: "$accentColor" },
});
