import { Platform } from "react-native";
import { DeviceUtils } from "../device/DeviceUtils";
import { type CatalogHit, ProductBoxHelper } from "../kit/ProductBox";
import { ProductFlag } from "../kit/ProductFlag";
import type { AbTest } from "../marketplace/WhoamiData";
import { present } from "../utils/present";

const canShowModels = () =>
  Platform.OS === "ios" && Number.parseInt(DeviceUtils.getDeviceOSVersion(), 10) >= 13;

/** A product of a list that the customer has seen. */
export function productImpression(
  item: CatalogHit,
  index: number,
  pageNumber: number,
  wishlistCode: string,
  abTests: Readonly<Record<string, AbTest>>,
) {
  const { flags, estimated_delivery_date: tat } = item;
  return {
    pageNumber,
    pn: "wishlist_plp",
    curl: "",
    skuConfig: item.sku_config,
    offerCode: item.offer_code,
    ix: index,
    ...(abTests.tag_nudge?.config?.enabled === 1 && {
      deals_nudges: {
        ...(item.is_bestseller && { popularity: "best_seller" }),
        nudges: present(item.nudges).map(({ text }) => text),
        deal: item.deal_tag?.text,
      },
    }),
    url: item.url,
    isAd: Boolean(item.is_ad),
    ar_enabled: canShowModels() && Boolean(item.show_3d),
    wishlist_id: wishlistCode || "",
    is_express: ProductFlag.isFbz(flags),
    free_delivery: ProductFlag.isFreeDeliveryEligible(flags),
    is_tatavailable: Boolean(tat),
    tat,
    is_dartex: ProductFlag.isDartex(flags),
    service_mode: ProductBoxHelper.getServiceMode(flags),
  };
}
