/*
 * Turns the locations in the tracking data into three pins on a DeliveryMap. getPlaces decides
 * whether a map is possible at all: the tracking screen calls it to choose between map and
 * artwork, and the map calls it again for the coordinates, so both go by the same rule.
 */
import { type LatLng, MapUtil } from "../../../src/address/MapUtil";
import { DeliveryMap } from "../../../src/delivery/DeliveryMap";
import { I18n } from "../../../src/i18n/I18n";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { FoodOrderTrackingData } from "./FoodOrderTrackingData";

interface Places {
  home: LatLng;
  restaurant: LatLng;
  rider: LatLng;
}

/** The three places between which a meal travels; nothing while one of them is unknown. */
export function getPlaces({ address, restaurant, rider }: FoodOrderTrackingData): Places | undefined {
  const places = {
    home: MapUtil.formatLocation(address?.location),
    restaurant: MapUtil.formatLocation(restaurant?.location),
    rider: MapUtil.formatLocation(rider?.location),
  };
  // Separate constants let TypeScript narrow each one in the check below; returning the places
  // object itself would leave its members possibly undefined.
  const { home, restaurant: kitchen, rider: bike } = places;
  return home && kitchen && bike && { home, restaurant: kitchen, rider: bike };
}

/** The rider between the restaurant and the customer. */
export function FoodOrderTrackingMap({ data }: { data: FoodOrderTrackingData }) {
  // A rider without a location is enough to draw nothing, even if the other two places are known.
  const places = getPlaces(data);
  if (!places) return null;
  const { home, restaurant, rider } = places;
  const { pinBike, pinHome, pinRestaurant } = ThemeManager.icons;
  return (
    <DeliveryMap
      places={[
        {
          id: "restaurant",
          at: restaurant,
          title: I18n.t("food_restaurant"),
          icon: pinRestaurant(),
          size: 40,
        },
        { id: "home", at: home, title: I18n.t("delivery_address"), icon: pinHome(), size: 40 },
        {
          id: "rider",
          at: rider,
          title: data.rider?.name ?? I18n.t("food_rider"),
          icon: pinBike(),
          size: 50,
        },
      ]}
      style={styles.map}
    />
  );
}

/**
 * A screen 880 high gives a map 400 high.
 */
const styles = StyleSheet.create({ map: { width: "100%", height: "$screenHeight / 2.2" } });
