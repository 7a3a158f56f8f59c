import { type Asker, campaignBanner, page, productRow, section } from "./pieces";
import type { StaticPage } from "./records";

/** What the shop shows around the thanks for an order. */
export const orderConfirmation = (asker: Asker): StaticPage =>
  page("/order-confirmation", [
    section(
      [{ type: "bannerModuleStrip", banners: [campaignBanner("free-delivery", "strip", asker, "placed")] }],
      undefined,
      "midLow",
    ),
    section(
      [productRow(asker, { en: "You may also like", ar: "قد يعجبك أيضًا" }, "/deals")],
      undefined,
      "bottom",
    ),
  ]);
