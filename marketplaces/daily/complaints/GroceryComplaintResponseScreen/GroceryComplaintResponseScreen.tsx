/*
 * Shows the outcome of a filed complaint in an overlay: a picture, a heading, the complaint number
 * and a text, with a button that closes it. isEligibleForAutoRefund switches picture, heading and
 * text together: with a refund the words come from the props, without one from the app's own
 * translations. useSheet supplies both the props of the overlay and the close function of the
 * button, so the two have to come from the same call.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { GroceryButton } from "../../ScreenFooter";

export interface GroceryComplaintResponseScreenProps extends ScreenProps {
  /**
   * Shown with and without a refund, and selectable, so that the customer can copy it.
   */
  complaintNr: string;
  /** It was refunded at once, about which the server says more. */
  isEligibleForAutoRefund: boolean;
  /**
   * Read only for a refund, as is the description: if isEligibleForAutoRefund is false, both are
   * ignored even when they are given. With a refund but no title the heading stays empty, as
   * nothing stands in for it.
   */
  title?: string;
  description?: string;
}

/** What came of a complaint. */
export function GroceryComplaintResponseScreen(props: GroceryComplaintResponseScreenProps) {
  const { navigator, complaintNr, isEligibleForAutoRefund, title, description } = props;
  const { sheet, close } = useSheet();
  const { groceryComplaintAutoRefundResponse, groceryComplaintResponse } = ThemeManager.icons;
  // Only the choice is made here; the icon is a function, called when the sheet's content is
  // drawn.
  const picture = isEligibleForAutoRefund ? groceryComplaintAutoRefundResponse : groceryComplaintResponse;
  return (
    <Overlay {...sheet} navigator={navigator} hideCloseButton contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Image source={picture()} style={styles.picture} />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {isEligibleForAutoRefund ? title : I18n.t("grocery_issue_filed")}
          </Text>
          <Text allowFontScaling selectable style={styles.number}>
            {leftToRight(complaintNr)}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {isEligibleForAutoRefund ? description : I18n.t("grocery_will_check_issue")}
          </Text>
          <GroceryButton title={I18n.t("grocery_okay")} onPress={close} style={styles.button} />
        </>
      )}
    </Overlay>
  );
}

/**
 * The space below the button is the bottom safe area plus 20, so an inset of 34 gives 54. Only the
 * top corners are rounded, as the sheet ends at the bottom of the screen.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 28,
    paddingBottom: "$safeAreaBottomSpacing + 20",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  picture: { width: 72, height: 72 },
  title: { fontSize: 19, lineHeight: 26, fontWeight: "bold", textAlign: "center" },
  number: { fontSize: 16, fontWeight: "bold", color: "$accentColor" },
  text: { fontSize: 14, lineHeight: 21, textAlign: "center", color: "$groceryShuttleGray" },
  button: { alignSelf: "stretch", marginTop: 8 },
});
