import { I18n } from "../../../src/i18n/I18n";
import { toAmount } from "../../../src/utils/toAmount";
import type { MoneyCreditsRequestData } from "../MoneyData";
import type { MoneyRow } from "../MoneyRows";
import { MoneyUtil } from "../MoneyUtil";

/** What there is to know of a request. `partyLabel` says on which side the other one stands. */
export const requestRows = (request: MoneyCreditsRequestData | undefined, partyLabel: string): MoneyRow[] => [
  { label: I18n.t("money_date"), value: request?.date },
  { label: I18n.t("money_amount"), value: toAmount(request?.amount) },
  { label: I18n.t("money_reference_number"), value: request?.transferRequestCode, isSelectable: true },
  ...(request?.message ? [{ label: I18n.t("money_message"), value: request.message }] : []),
  { label: I18n.t(partyLabel), value: request?.name, second: request?.contact },
  {
    label: I18n.t("money_status"),
    value: MoneyUtil.getMoneyRequestStatusText(request?.status),
    color: MoneyUtil.getMoneyRequestStatusColor(request?.status),
  },
];
