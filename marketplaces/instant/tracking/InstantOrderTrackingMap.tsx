import { useState } from "react";
import { platform } from "../../../platform";
import { MapPin } from "../../../src/address/Map/MapPin";
import { type LatLng, MapUtil } from "../../../src/address/MapUtil";
import { I18n } from "../../../src/i18n/I18n";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { InstantOrderTrackingData, InstantTrackedAddress } from "./InstantOrderTrackingData";

interface Props {
  data: InstantOrderTrackingData;
  address?: InstantTrackedAddress;
}

/** The rider on the way to the customer's door. */
export function InstantOrderTrackingMap({ data, address }: Props) {
  const home = MapUtil.formatLocation(address?.location);
  const rider = MapUtil.formatLocation(data.rider?.location);
  // With the first sight of a rider the map begins anew, around both.
  return home ? <Way key={String(Boolean(rider))} home={home} rider={rider} /> : null;
}

/** Degrees that are shown around the door while nobody is near. */
const AROUND_HOME = { lat: 0.04, lng: 0.04 };

/** The map stays where the customer leaves it. */
function Way({ home, rider }: { home: LatLng; rider?: LatLng }) {
  const [initialRegion] = useState(() => {
    const places = rider ? [home, rider] : [home];
    const middle = MapUtil.centerOfGeographicCoordinates(places);
    const span = rider ? MapUtil.distanceDelta(places) : AROUND_HOME;
    return {
      latitude: middle.lat,
      longitude: middle.lng,
      latitudeDelta: span.lat,
      longitudeDelta: span.lng,
    };
  });
  const { pinBike, pinHome } = ThemeManager.icons;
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
        pin("home", home, I18n.t("delivery_address"), <MapPin icon={pinHome()} size={40} />),
        ...(rider
          ? [pin("rider", rider, I18n.t("instant_rider"), <MapPin icon={pinBike()} size={50} />)]
          : []),
      ]}
      style={rider ? styles.way : styles.home}
    />
  );
}

const styles = StyleSheet.create({
  home: { width: "100%", height: "$screenHeight / 4.4" },
  way: { width: "100%", height: "$screenHeight / 3" },
});
