import { priceAt } from "../catalog/prices";
import { countries } from "../countries";
import type { Country, Words } from "../words";

/** Sums are kept in hundredths, so that they add up. */
export const fils = (amount: number): number => Math.round(amount * 100);

export const amountOf = (sum: number): number => sum / 100;

/** What so many dirhams are in a country's shop, in hundredths of its money. */
export const inShop = (dirhams: number, country: Country): number => fils(priceAt(dirhams, 0)[country].price);

/** "AED 1,012.50", as the shop writes it in its texts. */
export function priceWords(sum: number, country: Country): Words {
  const { en, ar } = countries[country].currencyName;
  const minimumFractionDigits = sum % 100 === 0 ? 0 : 2;
  const digits = (sum / 100).toLocaleString("en", { minimumFractionDigits });
  return { en: `${en}\u00a0${digits}`, ar: `${digits}\u00a0${ar}` };
}
