/*
 * Shows a button that opens the report form for one review, and a note of thanks once the report
 * is in. A press goes through customerStatusHandler, which is handed the action that pushes the
 * form. The form gets a callback; calling it moves the state here from Empty to Success, which
 * disables the button and shows the thanks. After a fixed time the state falls back to Empty, and
 * the button can be pressed again.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ReportReviewState } from "../CustomerReviewsConstants";

interface Props {
  navigator: ScreenNavigator;
  idReview: string;
}

/** How long the thanks stay, in milliseconds. */
const untilQuiet = 5000;

/** Tells the shop about a review that should not be there. */
export function ReportReview({ navigator, idReview }: Props) {
  // Empty and Success are the two values set here. The state lives in the component, so a fresh
  // mount starts at Empty even for a review reported before.
  const [reportingState, setState] = useState<ReportReviewState>(ReportReviewState.Empty);
  const isReported = reportingState === ReportReviewState.Success;
  // Runs when isReported flips. With Success set at 0 ms, the state returns to Empty at 5000 ms,
  // which removes the thanks and enables the button.
  useEffect(() => {
    if (!isReported) return undefined;
    const timer = setTimeout(() => setState(ReportReviewState.Empty), untilQuiet);
    // Stops the timer when the component unmounts within the five seconds, so that it sets no
    // state afterwards.
    return () => clearTimeout(timer);
  }, [isReported]);

  // The success callback travels in passProps: the pushed screen has no other tie to this
  // component's state.
  const open = () =>
    void navigator.push({
      screen: "zarn.ReportReviewScreen",
      passProps: { idReview, onSuccess: () => setState(ReportReviewState.Success) },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // The handler gets both press and open, so it can start the whole press over or go straight to
  // the form. Naming press inside itself works because the name is read when the arrow runs, by
  // which time the constant is set.
  const press = () => customerStatusHandler(navigator, press, open);
  return (
    <View style={styles.row}>
      <Button
        title={I18n.t("report_review_button_text")}
        disabled={isReported}
        onPress={press}
        style={[styles.button, isReported && styles.reportedButton]}
        textStyle={[styles.text, isReported && styles.reportedText]}
      />
      {isReported ? (
        <Text accessibilityLiveRegion="polite" style={styles.success}>
          <Text style={styles.tick}>✓</Text> {I18n.t("report_review_success_message")}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The semibold style is spread last in text, so its keys win over the size and colour before it.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6 },
  button: {
    minHeight: 32,
    justifyContent: "center",
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: "#7E859B",
    borderRadius: 4,
  },
  reportedButton: { borderColor: "#F3F4F8", backgroundColor: "#F3F4F8" },
  text: { fontSize: 14, color: "$steelColor", ...ThemeManager.styles.semiboldTextStyle() },
  reportedText: { color: "#CBCFD7" },
  success: { flexShrink: 1, fontSize: 12, color: "#7E859B" },
  tick: { fontSize: 12, color: "$greenColor" },
});
