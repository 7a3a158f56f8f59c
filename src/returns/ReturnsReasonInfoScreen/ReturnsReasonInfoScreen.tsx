/*
 * Turns a return's reason, sub-reason and note into titled blocks for an InfoSheet, leaving out
 * the sub-reason when there is none.
 */
import { I18n } from "../../i18n/I18n";
import type { ScreenProps } from "../../navigation/screens";
import { InfoSheet } from "../InfoSheet";

export interface ReturnsReasonInfoScreenProps extends ScreenProps {
  reason: string;
  subReason?: string;
  /**
   * A missing or empty note is replaced by a text saying that there is no further information.
   */
  note?: string;
}

/** What the customer said about a return. */
export const ReturnsReasonInfoScreen = (props: ReturnsReasonInfoScreenProps) => (
  <InfoSheet
    navigator={props.navigator}
    blocks={[
      { title: I18n.t("returns_more_info_return_reason"), text: props.reason },
      ...(props.subReason ? [{ title: I18n.t("returns_issue_type"), text: props.subReason }] : []),
      {
        title: I18n.t("returns_more_information"),
        text: props.note || I18n.t("returns_no_additional_info"),
      },
    ]}
  />
);
