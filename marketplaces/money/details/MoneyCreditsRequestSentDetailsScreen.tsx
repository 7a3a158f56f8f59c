/*
 * Lists a request that the customer has sent, in a sheet whose only button closes it.
 */
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import type { MoneyCreditsRequestData } from "../MoneyData";
import { MoneyRows } from "../MoneyRows";
import { MoneyNotice } from "./MoneySheet";
import { requestRows } from "./requestRows";

export interface MoneyCreditsRequestSentDetailsScreenProps extends ScreenProps {
  /**
   * Shown as the opener hands it over. Nothing is loaded here, so the status is the one that the
   * opener knew when it opened the sheet.
   */
  data: MoneyCreditsRequestData;
  mainScreenNavigator: ScreenNavigator;
}

/** What the customer has asked somebody for. */
export const MoneyCreditsRequestSentDetailsScreen: ScreenComponent = ({
  navigator,
  data,
}: MoneyCreditsRequestSentDetailsScreenProps) => (
  <MoneyNotice navigator={navigator} title={I18n.t("money_request_sent")}>
    <MoneyRows rows={requestRows(data, "money_to")} />
  </MoneyNotice>
);

export default MoneyCreditsRequestSentDetailsScreen;
