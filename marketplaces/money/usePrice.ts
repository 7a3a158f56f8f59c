import { getFormattedPrice } from "../../src/i18n/getFormattedPrice";
import { useAppSelector } from "../../src/store/AppHooks";

/** Writes amounts as sentences and buttons have them: "AED 50", "AED 112.50". */
export function usePrice(): (amount: number) => string {
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  return (amount) => getFormattedPrice(amount, currency, Number.isInteger(amount) ? 0 : 2);
}
