/*
 * Turns a hit into the flat record that lists report once a product has been seen. Most fields are
 * copied or reduced to booleans, and the nudges and deal are added only while their test is on.
 */
import { canShowModels } from "../../device/canShowModels";
import type { AbTest } from "../../marketplace/WhoamiData";
import { present } from "../../utils/present";
import { ProductFlag } from "../ProductFlag";
import type { CatalogHit } from "./CatalogHit";

/** What every list reports of a product that the customer has seen. */
export function reportHit(hit: CatalogHit, abTests: Readonly<Record<string, AbTest>>) {
  // The block of deals_nudges needs `enabled` to be the number 1; true or "1" leaves it out.
  // Spreading false or undefined adds no key, so popularity is absent, rather than undefined, for
  // a product that is no bestseller.
  const { flags, estimated_delivery_date: tat } = hit;
  return {
    skuConfig: hit.sku_config,
    offerCode: hit.offer_code,
    url: hit.url,
    isAd: Boolean(hit.is_ad),
    ...(abTests.tag_nudge?.config?.enabled === 1 && {
      deals_nudges: {
        ...(hit.is_bestseller && { popularity: "best_seller" }),
        nudges: present(hit.nudges).map(({ text }) => text),
        deal: hit.deal_tag?.text,
      },
    }),
    ar_enabled: canShowModels() && Boolean(hit.show_3d),
    is_express: ProductFlag.isFbz(flags),
    free_delivery: ProductFlag.isFreeDeliveryEligible(flags),
    is_tatavailable: Boolean(tat),
    tat,
  };
}
