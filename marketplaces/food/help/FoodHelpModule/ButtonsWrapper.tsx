/*
 * Draws a help module's buttons and carries out what a press asks for. A press first goes through
 * the button's alert, if it has one, and then by its target to one of four ways on. It is tracked
 * once that way has been taken, with the code of the page it was made on.
 */
import { Alert, Linking, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodOrderTrackingBackModes } from "../../FoodConstants";
import { FoodZendeskChat } from "../../FoodZendeskChat";
import type { FoodHelpButtonData, FoodHelpModuleData } from "../FoodHelpPageData";
import { chatTagsOf } from "./chatTagsOf";
import type { FoodHelpModuleProps } from "./FoodHelpModuleProps";

interface Props
  extends Omit<FoodHelpModuleProps, "item" | "onChange" | "onUpload" | "onSubmit" | "isFormValid"> {
  data: FoodHelpModuleData;
}

/** Up to two ways on: the chat, the order on its way, a call or another page. */
export function ButtonsWrapper(props: Props) {
  const { data, navigateToScreen, orderNumber, navigator, screenCode } = props;
  const { primaryButton, secondaryButton } = data;

  // Targets are told apart by an exact word or by the "tel:" prefix. Whatever else comes in is
  // taken for the code of a help page, the empty string included.
  const actOn = (target = "") => {
    if (target === "chat") {
      FoodZendeskChat.startChat(orderNumber, undefined, chatTagsOf(props));
    } else if (target === "track_order") {
      void navigator.push({
        screen: "zarn.FoodOrderTrackingScreen",
        passProps: {
          orderNr: orderNumber,
          backMode: FoodOrderTrackingBackModes.POP,
          allowPopGesture: true,
        },
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    } else if (target.startsWith("tel:")) {
      // openURL rejects where the device can't open the address; without the catch that would be
      // an unhandled rejection.
      Linking.openURL(target).catch(() => undefined);
    } else {
      navigateToScreen(target);
    }
    AnalyticsZAT.track("help_cta_clicked", { screenCode, target });
  };
  // The button's own screenCode is renamed, as screenCode already stands for the page it is on.
  const press = ({ action, screenCode: code, alert }: FoodHelpButtonData) => {
    // An empty or missing action gives way to the code: { action: "", screenCode: "late" } leads
    // to navigateToScreen("late").
    const act = () => actOn(action || code);
    // A title or a message is enough for an alert. Cancelling it runs nothing, so it isn't tracked
    // either.
    if (!alert?.title && !alert?.message) return act();
    Alert.alert(alert.title ?? "", alert.message, [
      { text: alert.cancelText || I18n.t("common_cancel"), style: "cancel" },
      { text: alert.confirmText, onPress: act },
    ]);
  };
  const drawButton = (button: FoodHelpButtonData | undefined, isPrimary: boolean) =>
    button?.text ? (
      <Button
        title={button.text}
        onPress={() => press(button)}
        renderBefore={() =>
          button.iconUrl ? <Image source={button.iconUrl} resizeMode="contain" style={styles.icon} /> : null
        }
        style={[styles.button, isPrimary && styles.primary]}
        textStyle={[styles.text, isPrimary && styles.primaryText]}
      />
    ) : null;
  return (
    <View style={styles.row}>
      {drawButton(secondaryButton, false)}
      {drawButton(primaryButton, true)}
    </View>
  );
}

/**
 * With flex: 1 two buttons get equal widths, and a single one fills the row when the other has no
 * text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 7, paddingHorizontal: "$edgeSpacing" },
  button: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: 45,
    paddingHorizontal: 8,
    borderWidth: 1.5,
    borderColor: "$accentColor",
    borderRadius: 12,
  },
  primary: { backgroundColor: "$accentColor" },
  text: { textAlign: "center", fontSize: 15, fontWeight: "bold", color: "$accentColor" },
  primaryText: { color: "$whiteColor" },
  icon: { width: 25, height: 25 },
});
