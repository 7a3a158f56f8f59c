import { Alert } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";

/** Tells the customer something, while they are in this marketplace. */
export function showFeedBack(
  navigator: ScreenNavigator | undefined,
  msg = "",
  title = "",
  action?: () => void,
  buttonText = "",
  onDismiss?: () => void,
): void {
  if (!navigator || !Marketplace.isHastio()) return;
  const onPress = () => {
    action?.();
    onDismiss?.();
  };
  Alert.alert(title, msg, [{ text: buttonText || I18n.t("alert_ok"), onPress }]);
}
