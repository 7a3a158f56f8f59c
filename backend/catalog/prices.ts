import { countries } from "../countries";
import type { Country } from "../words";

export interface Prices {
  price: number;
  salePrice?: number;
}

/** Amounts as shops write them: 6.25, 59, 849 or, in pounds, 1,250. */
export function tidy(amount: number, country: Country): number {
  if (amount === 0) return 0;
  if (country === "EG") return Math.max(5, Math.round(amount / 5) * 5);
  return amount < 40 ? Math.max(0.25, Math.round(amount * 4) / 4) : Math.round(amount);
}

/** Of the country's own money for a dirham; food is cheaper where wages are lower. */
export type Rate = "rate" | "foodRate";

/** The price in every country of something that costs so many dirhams, less the discount. */
export function priceAt(dirhams: number, discount: number, kind: Rate = "rate"): Record<Country, Prices> {
  const inCountry = (country: Country): Prices => {
    const rate = countries[country][kind];
    const price = tidy(dirhams * rate, country);
    const salePrice = tidy(dirhams * rate * (1 - discount), country);
    return salePrice < price ? { price, salePrice } : { price };
  };
  return { AE: inCountry("AE"), SA: inCountry("SA"), EG: inCountry("EG") };
}
