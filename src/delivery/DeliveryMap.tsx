import { type ComponentProps, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { platform } from "../../platform";
import { MapPin } from "../address/Map/MapPin";
import { type LatLng, MapUtil } from "../address/MapUtil";

export interface MapPlace extends ComponentProps<typeof MapPin> {
  id: string;
  at: LatLng;
  title: string;
}

/** Degrees that are shown around a single place. */
const AROUND_ONE = { lat: 0.04, lng: 0.04 };

/** The places between which something is on its way. The map begins around them and stays where the customer leaves it. */
export function DeliveryMap({ places, style }: { places: readonly MapPlace[]; style: StyleProp<ViewStyle> }) {
  const [initialRegion] = useState(() => {
    const all = places.map(({ at }) => at);
    const middle = MapUtil.centerOfGeographicCoordinates(all);
    const span = all.length > 1 ? MapUtil.distanceDelta(all) : AROUND_ONE;
    return {
      latitude: middle.lat,
      longitude: middle.lng,
      latitudeDelta: span.lat,
      longitudeDelta: span.lng,
    };
  });
  const { MapView } = platform.views;
  return (
    <MapView
      initialRegion={initialRegion}
      markers={places.map(({ id, at, title, ...pin }) => ({
        id,
        latitude: at.lat,
        longitude: at.lng,
        title,
        icon: <MapPin {...pin} />,
      }))}
      style={style}
    />
  );
}
