/*
 * Looks up the name of the city that a product's delivery estimate is for, in the list of cities
 * from the country's settings.
 */
import type { CountrySettings } from "../marketplace/settings";
import type { ProductData } from "./ProductDetailData";

interface City {
  id?: string | number;
  name?: string;
}

/** Where the estimate of a product's delivery holds. */
export function cityNameOf({ city }: CountrySettings, product: ProductData): string {
  // Ids may be numbers or strings, so both sides are compared as strings: 5 matches "5". No match
  // gives "".
  const id = String(product.estimated_delivery_city);
  return (city as readonly City[]).find((one) => String(one.id) === id)?.name ?? "";
}
