import { I18n } from "../../i18n/I18n";

interface Limits {
  minWithdraw: number;
  maxWithdraw: number;
  /** What can be withdrawn; never more than the largest withdrawal. */
  withdrawBalance: number;
}

/** What is wrong with the amount of a withdrawal, typed in Latin digits; "" where nothing is. */
export function getAmountError(typed: string, { minWithdraw, maxWithdraw, withdrawBalance }: Limits): string {
  const text = typed.trim();
  if (!text) return I18n.t("form_validation_required_field");
  const amount = Number(text);
  if (!/^\d+([.]\d+)?$/.test(text) || amount <= 0) return I18n.t("form_validation_number");
  if (amount < minWithdraw) return `${I18n.t("bt_minimum_transfer")} ${minWithdraw}`;
  if (amount > maxWithdraw) return `${I18n.t("bt_maximum_transfer")} ${maxWithdraw}`;
  return amount > withdrawBalance ? I18n.t("bt_insufficient_funds") : "";
}
