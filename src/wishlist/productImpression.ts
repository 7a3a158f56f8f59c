import { type CatalogHit, ProductBoxHelper } from "../kit/ProductBox";
import { reportHit } from "../kit/ProductBox/reportHit";
import { ProductFlag } from "../kit/ProductFlag";
import type { AbTest } from "../marketplace/WhoamiData";

/** A product of a list that the customer has seen. */
export const productImpression = (
  item: CatalogHit,
  index: number,
  pageNumber: number,
  wishlistCode: string,
  abTests: Readonly<Record<string, AbTest>>,
) => ({
  ...reportHit(item, abTests),
  pageNumber,
  pn: "wishlist_plp",
  curl: "",
  ix: index,
  wishlist_id: wishlistCode || "",
  is_dartex: ProductFlag.isDartex(item.flags),
  service_mode: ProductBoxHelper.getServiceMode(item.flags),
});
