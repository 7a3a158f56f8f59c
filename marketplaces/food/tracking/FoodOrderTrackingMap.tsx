import { useState } from "react";
import { platform } from "../../../platform";
import { MapPin } from "../../../src/address/Map/MapPin";
import { type LatLng, MapUtil } from "../../../src/address/MapUtil";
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
  const { home, restaurant: kitchen, rider: bike } = places;
  return home && kitchen && bike && { home, restaurant: kitchen, rider: bike };
}

/** The rider between the restaurant and the customer. The map stays where the customer leaves it. */
export function FoodOrderTrackingMap({ data }: { data: FoodOrderTrackingData }) {
  const places = getPlaces(data);
  return places ? <RiderMap places={places} riderName={data.rider?.name} /> : null;
}

function RiderMap({ places, riderName }: { places: Places; riderName?: string }) {
  const { home, restaurant, rider } = places;
  const [initialRegion] = useState(() => {
    const all = [home, restaurant, rider];
    const [middle, span] = [MapUtil.centerOfGeographicCoordinates(all), MapUtil.distanceDelta(all)];
    return {
      latitude: middle.lat,
      longitude: middle.lng,
      latitudeDelta: span.lat,
      longitudeDelta: span.lng,
    };
  });
  const { pinBike, pinHome, pinRestaurant } = ThemeManager.icons;
  const pin = (id: string, { lat, lng }: LatLng, title: string, icon: React.ReactElement) => ({
    id,
    latitude: lat,
    longitude: lng,
    title,
    icon,
  });
  const { MapView } = platform.views;
  return (
    <MapView
      initialRegion={initialRegion}
      markers={[
        pin("restaurant", restaurant, I18n.t("food_restaurant"), <MapPin icon={pinRestaurant()} size={40} />),
        pin("home", home, I18n.t("delivery_address"), <MapPin icon={pinHome()} size={40} />),
        pin("rider", rider, riderName ?? I18n.t("food_rider"), <MapPin icon={pinBike()} size={50} />),
      ]}
      style={styles.map}
    />
  );
}

const styles = StyleSheet.create({ map: { width: "100%", height: "$screenHeight / 2.2" } });
