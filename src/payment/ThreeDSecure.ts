import { Alert } from "react-native";
import config from "../api/altConfig";
import { I18n } from "../i18n/I18n";
import { parseLink } from "../links/parseLink";
import { isOnHost } from "../webview/addresses";

/** Asked in the next frame: the page that the customer just closed has to be gone. */
const ask = (...question: Parameters<typeof Alert.alert>) =>
  void requestAnimationFrame(() => Alert.alert(...question));

/** What surrounds the page on which a bank makes sure that it is the customer who pays. */
export class ThreeDSecure {
  /** Whether a page is the shop's own, to which the bank returns once it is done with this order. */
  static validate({ url = "" }: { url?: string }, orderNumber: string): boolean {
    const domain = config.env === "staging" ? config.stagingZarnBaseDomain : config.productionZarnBaseDomain;
    const { path, params } = parseLink(url);
    return isOnHost(url, domain) && /^\/checkout.*\/payment$/.test(path) && params.order === orderNumber;
  }

  static cancellationAlert(onCancel: () => void, onRetry: () => void): void {
    ask(I18n.t("three_d_secure_alert_title"), I18n.t("three_d_secure_alert_message"), [
      { text: I18n.t("three_d_secure_cancel"), style: "cancel", onPress: onCancel },
      { text: I18n.t("retry"), onPress: onRetry },
    ]);
  }

  static dailyCancellationAlert(onAcknowledge: () => void): void {
    ask("", I18n.t("daily_three_d_secure_alert_message"), [
      { text: I18n.t("alert_ok"), onPress: onAcknowledge },
    ]);
  }

  static instantCancelationAlert(): void {
    ask("", I18n.t("instant_three_d_secure_alert_message"), [{ text: I18n.t("alert_ok") }]);
  }
}
