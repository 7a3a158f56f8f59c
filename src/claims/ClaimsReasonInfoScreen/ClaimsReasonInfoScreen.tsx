/*
 * Shows a sheet with two blocks, the reason and the customer's note. An empty or missing note is
 * replaced by a text that says so, while a missing reason is passed on as it is.
 */
import { I18n } from "../../i18n/I18n";
import type { ScreenProps } from "../../navigation/screens";
import { InfoSheet } from "../../returns/InfoSheet";

export interface ClaimsReasonInfoScreenProps extends ScreenProps {
  reason?: string;
  note?: string;
}

/** What the customer said about a claimed item. */
export const ClaimsReasonInfoScreen = ({ navigator, reason, note }: ClaimsReasonInfoScreenProps) => (
  <InfoSheet
    navigator={navigator}
    blocks={[
      { title: I18n.t("claim_reason_title"), text: reason },
      { title: I18n.t("claims_additional_info"), text: note || I18n.t("claims_no_additional_info") },
    ]}
  />
);
