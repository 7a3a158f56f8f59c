import { I18n } from "../i18n/I18n";
import { ThemeManager } from "../theme/ThemeManager";
import { CollectionPointTypes } from "./CollectionPointTypes";

/** How a collection point looks and what it is called. What is not a pick-up point counts as a locker. */
export function getCollectionPointData(collectionType?: string) {
  const { collectionPoint, collectionPointPickup } = ThemeManager.icons;
  return collectionType === CollectionPointTypes.PICKUP_POINT
    ? {
        icon: collectionPointPickup(),
        title: I18n.t("zarn_pickup_point_location"),
        addressTitle: I18n.t("pickup_point"),
      }
    : {
        icon: collectionPoint(),
        title: I18n.t("zarn_collection_point"),
        addressTitle: I18n.t("collection_point"),
      };
}
