import { I18n } from "../../../src/i18n/I18n";
import { appStore } from "../../../src/store/appStore";
import { amountOf } from "../../../src/utils/amountOf";
import { isAmount } from "../../../src/utils/isAmount";
import { leftToRight } from "../../../src/utils/leftToRight";

/** Sums of amounts such as -12.3, -5.1 and -7.2 are right only in cents. */
export const inCents = (value: unknown): number => Math.round(amountOf(value) * 100) || 0;

/** What customers call a currency. Where no code is sent it is the country's. */
export function currencyName(currencyCode?: string): string {
  const country = appStore.getState()?.settings.country;
  const code = currencyCode || country?.currencyCode || "AED";
  return I18n.isRTL() && code === country?.currencyCode ? country.currencyName : code;
}

/**
 * "AED 1,200" or "AED 12.5", as hastio writes its prices: with the decimals that they come with. The other way round in
 * Arabic, and nothing for an amount that isn't known.
 */
export function inCurrency(currencyCode: string | undefined, amount: number | string | undefined): string {
  if (!isAmount(amount)) return "";
  const name = currencyName(currencyCode);
  const precision = String(amount).split(".")[1]?.length ?? 0;
  const number = I18n.toNumber(amount ?? 0, { precision });
  return I18n.isRTL() ? `${leftToRight(number)}\u00a0${name}` : `${name} ${number}`;
}
