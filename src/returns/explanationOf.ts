import { I18n } from "../i18n/I18n";
import { ReturnItemStatuses } from "../store/statuses";
import type { ReturnStatus } from "./ReturnData";

/** What a return's status means for the customer, also where the server doesn't say it. Text with mark-up. */
export function explanationOf({ code, description }: ReturnStatus = {}): string | undefined {
  if (description) return description;
  switch (code) {
    case ReturnItemStatuses.SUBMITTED:
      return I18n.t("return_status_submitted");
    case ReturnItemStatuses.APPROVED:
      return I18n.t("return_status_approved");
    case ReturnItemStatuses.DECLINED:
      return I18n.t("return_status_declined");
    case ReturnItemStatuses.CANCELLED:
      return I18n.t("return_status_cancelled");
    default:
      return undefined;
  }
}
