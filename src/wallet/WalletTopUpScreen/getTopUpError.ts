import { I18n } from "../../i18n/I18n";

/** What is wrong with an amount that the customer has typed; "" while it is empty or right. */
export function getTopUpError(typed: string, min = 0, max = Number.POSITIVE_INFINITY): string {
  if (!typed) return "";
  const amount = Number(typed);
  if (!/^\d+([.]\d{1,2})?$/.test(typed) || amount <= 0) return I18n.t("form_validation_number");
  if (amount < min) return I18n.t("wallet_top_up_too_little", { min });
  return amount > max ? I18n.t("wallet_top_up_too_much", { max }) : "";
}
