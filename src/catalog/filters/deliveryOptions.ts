import { present } from "../../utils/present";
import type { CatalogFacet } from "../CatalogPageData";

/** A way of delivery that a listing can be narrowed to. */
export interface DeliveryOption {
  code: string;
  name?: string;
  /** When it comes, or what else it means. */
  description?: string;
}

export const FULFILLMENT = "fulfillment";
export const IS_FBZ = "is_fbz";

export function deliveryOptions(facets: readonly CatalogFacet[] | undefined): DeliveryOption[] {
  const facet = facets?.find(({ code }) => code === FULFILLMENT);
  return present(Array.isArray(facet?.data) ? (facet.data as DeliveryOption[]) : []);
}
