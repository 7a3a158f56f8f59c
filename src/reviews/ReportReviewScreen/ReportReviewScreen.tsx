/*
 * Lets the customer pick one reason for reporting a review and sends it to the server. The reasons
 * are loaded by useAPI for the given review, and FeedbackView shows the state of that loading,
 * with a button that loads again. Each reason becomes a ReportCard that shares the one selected
 * code, so choosing a card replaces the earlier choice. Sending tells the opener first and then
 * leaves the screen; a failure keeps the screen and the choice for another try.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ReportCard } from "../ReportCard";
import { ReviewFields } from "../ReviewFields";
import { ReviewsService } from "../ReviewsService";

export interface ReportReviewScreenProps extends ScreenProps {
  /**
   * Sent under the key "uid" in both requests, the one for the reasons and the report itself.
   */
  idReview: string;
  /** The shop has the report. */
  onSuccess: () => void;
}

/** Why a review should not be there. */
export const ReportReviewScreen: ScreenComponent = (props: ReportReviewScreenProps) => {
  // These props are fixed by whoever pushes the screen; ReportReview passes idReview and
  // onSuccess.
  const { navigator, idReview, onSuccess } = props;
  // The fourth entry is a ref that tells whether the screen is still mounted, the fifth starts the
  // loading again.
  const [reasons, screenState, message, mounted, load] = useAPI(ReviewsService.getReportReasons, {
    [ReviewFields.reportedId]: idReview,
  });
  // Undefined until a card is pressed. No reason is chosen in advance, so the submit button starts
  // disabled.
  const [selectedCode, setSelectedCode] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  // A ref beside the isLoading state, because a state change shows up in the next render only. Two
  // quick presses could both see isLoading as false, while the ref is already true for the second.
  const isSending = useRef(false);

  const report = async () => {
    // Without a chosen code, or with a report under way, nothing is sent.
    if (!selectedCode || isSending.current) return;
    isSending.current = true;
    setLoading(true);
    try {
      await ReviewsService.reportReview({ [ReviewFields.reportedId]: idReview, reason_code: selectedCode });
      // Runs even if the customer has left the screen meanwhile, since the shop has the report
      // either way. The sending mark is not cleared on this path, so this screen can't send a
      // second report while it is being popped.
      onSuccess();
      // A screen that is already gone must not pop, or the one beneath it could be closed instead.
      if (mounted.current) void navigator.pop();
    } catch (failure) {
      // Both marks are cleared, so the same reason can be sent again. The error is shown only to a
      // customer who is still on the screen.
      isSending.current = false;
      setLoading(false);
      if (mounted.current) showGenericError(getDefaultApiError(failure));
    }
  };
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              accessibilityRole="radiogroup"
              style={styles.screen}
              contentContainerStyle={styles.cards}
            >
              {present(Array.isArray(reasons) ? reasons : []).map((item) => (
                <ReportCard
                  key={item.reason_code}
                  item={item}
                  selectedCode={selectedCode}
                  onSelect={setSelectedCode}
                />
              ))}
            </ScrollView>
            <View style={styles.sheet}>
              <PrimaryButton
                title={I18n.t("report_review_submit").toUpperCase()}
                disabled={!selectedCode}
                isLoading={isLoading}
                onPress={() => void report()}
                style={!selectedCode && styles.disabled}
                textStyle={!selectedCode && styles.disabledText}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// A function, so the title is translated when the options are asked for and not when the module
// loads.
ReportReviewScreen.options = () => ({ topBar: { title: { text: I18n.t("report_review_title") } } });

const styles = StyleSheet.create({
  screen: { backgroundColor: "$instantScreensBGColor" },
  cards: { gap: 10, paddingVertical: 16, paddingHorizontal: "$edgeSpacing" },
  sheet: {
    padding: "$edgeSpacing",
    // Leaves room for the safe area at the bottom of the screen where one is needed, and 10
    // otherwise.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 10),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.1),
  },
  disabled: { opacity: 1, backgroundColor: "$instantDisabledButtonColor" },
  disabledText: { color: "#CBCFD7" },
});
