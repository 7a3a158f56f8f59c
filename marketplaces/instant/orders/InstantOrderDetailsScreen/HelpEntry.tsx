/*
 * Offers help with an order in one of two ways, chosen by `helpMode`. One mode gets a single
 * button that opens the help's pages as a modal; any other value, also none, gets a question with
 * a button that starts a chat about the order.
 */
import { View } from "react-native";
import { FreshdeskChat } from "../../../../src/help/FreshdeskChat";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantOrderHelpFlowTypes } from "../../instantConstants";

interface Props {
  helpMode?: string;
  orderNr: string;
  navigator: ScreenNavigator;
  /**
   * This and `onRefundFiled` are only handed on to the help's pages; the chat makes no use of
   * them.
   */
  openTracking: () => void;
  onRefundFiled: () => void;
}

/** Leads through the help's pages, or straight to a chat. */
export function HelpEntry({ helpMode, orderNr, navigator, openTracking, onRefundFiled }: Props) {
  // Shared by both buttons, so that they look alike in either mode.
  const look = { style: styles.button, textStyle: styles.text };
  if (helpMode === InstantOrderHelpFlowTypes.CS_WORKFLOW) {
    // `oneAtATime` keeps a quick second press from opening the pages twice.
    const startCSWorkFlow = () =>
      void oneAtATime(navigator).showModal({
        screen: "zarn.InstantOrderHelpScreen",
        passProps: { orderNr, dismissOnBack: true, openTracking, onRefundFiled },
      });
    return <Button title={I18n.t("instant_order_details_need_help")} onPress={startCSWorkFlow} {...look} />;
  }
  return (
    <View style={styles.row}>
      <Text style={styles.question}>{I18n.t("instant_order_details_need_help")} </Text>
      <Button
        title={I18n.t("instant_order_details_chat_now")}
        onPress={() => FreshdeskChat.startChat("order_details", orderNr)}
        {...look}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  question: { fontSize: 14, color: "$instantGrayColor" },
  button: { minHeight: 38, justifyContent: "center" },
  text: { fontSize: 14, fontWeight: "bold", color: "$instantPrimaryColor" },
});
