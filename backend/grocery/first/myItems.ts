/*
 * Answers with the SKUs from the customer's listed orders, together with a banner.
 */
import { customerOf } from "../../customer";
import { json, type Routes } from "../../http";
import { bannerPicture } from "../../pages/pieces";
import { listedDailyOrders } from "./details";

const most = 15;

export const routes: Routes = {
  /** What the customer buys again and again, the last first. */
  "GET /_svc/customer-v1/customer/frequent-items": (call) => {
    customerOf(call);
    const skus = listedDailyOrders(call).flatMap(({ items }) =>
      (items ?? []).map(({ skuConfig }) => skuConfig),
    );
    // The Set keeps the first occurrence of each SKU, so the listing's order survives. Repeats go
    // before the cut to 15 and take up no places.
    return json({
      sku_list: [...new Set(skus)].slice(0, most),
      promo_banner: { image_url: bannerPicture("members-save", "hero", call), link_url: "/fresh" },
    });
  },
};
