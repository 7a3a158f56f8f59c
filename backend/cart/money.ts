import type { Rate } from "../catalog/prices";
import { countries } from "../countries";
import type { Call } from "../http";
import type { Country, Words } from "../words";

/** Sums are kept in hundredths, so that they add up. */
export const fils = (amount: number): number => Math.round(amount * 100);

export const amountOf = (sum: number): number => sum / 100;

/** For a dirham where a shop chooses the amount itself, as for a fee, a limit or a gift: such amounts are round. */
const roundRates: Record<Country, Record<Rate, number>> = {
  AE: { rate: 1, foodRate: 1 },
  SA: { rate: 1, foodRate: 1 },
  EG: { rate: 10, foodRate: 5 },
};

/** What a country's shop takes where that in the Emirates takes so many dirhams, in hundredths of its money. */
export const inShop = (dirhams: number, country: Country, kind: Rate = "rate"): number =>
  fils(dirhams * roundRates[country][kind]);

/** The same among meals and groceries. */
export const worth = (dirhams: number, { country }: Pick<Call, "country">): number =>
  inShop(dirhams, country, "foodRate");

/** Where something is bought. */
export type Shop = Pick<Call, "country" | "marketplace">;

/** The same for what goes with a cart: what counts is in which shop. */
export const inCart = (dirhams: number, { country, marketplace }: Shop): number =>
  inShop(dirhams, country, marketplace === "zarn" ? "rate" : "foodRate");

function written(sum: number, country: Country, minimumFractionDigits: number): Words {
  const { en, ar } = countries[country].currencyName;
  const digits = (Math.abs(sum) / 100).toLocaleString("en", { minimumFractionDigits });
  const sign = sum < 0 ? "- " : "";
  return { en: `${sign}${en}\u00a0${digits}`, ar: `${sign}${digits}\u00a0${ar}` };
}

/** "AED 1,012.50" or "AED 12", as the shop writes it in its texts. */
export const priceWords = (sum: number, country: Country): Words =>
  written(sum, country, sum % 100 === 0 ? 0 : 2);

/** "AED 12.00" or "- AED 5.00", where sums stand one below the other. */
export const sumWords = (sum: number, country: Country): Words => written(sum, country, 2);
