import { Alert } from "react-native";
import { I18n } from "../i18n/I18n";
import { openPayment } from "../marketplace/openPayment";

/** What the last link that came during a payment would open. */
let late: (() => void) | undefined;

/** Opens what a link leads to. Whoever is paying wants to see first what comes of it, and is asked afterwards. */
export function afterPayment(open: () => void): void {
  if (openPayment.isOpen()) {
    late = open;
    openPayment.whenClosed(offerLateLink);
  } else open();
}

function offerLateLink(): void {
  const open = late;
  late = undefined;
  if (!open) return;
  Alert.alert(I18n.t("late_link_title"), I18n.t("late_link"), [
    { text: I18n.t("late_link_stay"), style: "cancel" },
    { text: I18n.t("late_link_open"), onPress: open },
  ]);
}
