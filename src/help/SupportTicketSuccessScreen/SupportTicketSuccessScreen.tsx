/*
 * Confirms a created ticket with its number and, if known, the support's message. It is pushed
 * inside the filing modal, so leaving dismisses the modal as a whole and does not go back to the
 * filled-in form. Until then the order hasn't been told about the ticket, which is why the button
 * both reports and closes.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNoWayBack } from "../../navigation/useNoWayBack";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";

export interface SupportTicketSuccessScreenProps extends ScreenProps {
  ticketNr: string;
  /** When the customer may expect an answer. */
  slaMsg?: string;
  /**
   * Handed through from the order by way of the filing screen; it may be absent.
   */
  onCreateTicket?: () => void;
}

/** The support has the ticket. The button is the only way out, back to the order. */
export const SupportTicketSuccessScreen: ScreenComponent<SupportTicketSuccessScreenProps> = (props) => {
  const { navigator, ticketNr, slaMsg, onCreateTicket } = props;
  // Belongs together with the options below, which turn off the swipe back and hide the top bar. A
  // way back would lead to a form whose ticket has already been sent.
  useNoWayBack();

  const leave = () => {
    // Runs before the dismissal starts and isn't awaited, so the order can begin to refresh while
    // the modal closes.
    onCreateTicket?.();
    void navigator.dismissModal();
  };
  return (
    <View style={styles.screen}>
      <Image source={ThemeManager.images.defaultFileSuccess()} resizeMode="contain" style={styles.picture} />
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("support_ticket_success_title")}
      </Text>
      {slaMsg ? (
        <Text allowFontScaling style={styles.message}>
          {slaMsg}
        </Text>
      ) : null}
      <View style={styles.ticket}>
        <Text allowFontScaling>
          <Text style={styles.label}>{I18n.t("ticket_ID")}</Text> {leftToRight(ticketNr)}
        </Text>
      </View>
      <PrimaryButton title={I18n.t("support_ticket_back_to_orders")} onPress={leave} style={styles.button} />
    </View>
  );
};

// Without the top bar the screen has to keep clear of the status bar itself, which the
// `paddingTop` in the styles does.
SupportTicketSuccessScreen.options = () => ({ popGesture: false, topBar: { visible: false } });

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    paddingTop: "$statusBarHeight",
    paddingHorizontal: 24,
    backgroundColor: "$whiteColor",
  },
  picture: { width: 160, height: 160 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "bold", textAlign: "center" },
  message: { fontSize: 15, lineHeight: 22, textAlign: "center" },
  ticket: { padding: 12, borderRadius: 8, backgroundColor: "$lightBlueColor" },
  label: { color: "$charcoalGreyColor" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
