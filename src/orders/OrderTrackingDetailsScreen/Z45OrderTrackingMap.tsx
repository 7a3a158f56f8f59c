/*
 * Shows the driver and the customer as two markers on a map that is framed to hold both. New
 * driver coordinates update the marker and move the camera, until a drag sets a flag that stops
 * the camera but not the marker.
 */
import { useEffect, useMemo, useRef } from "react";
import { type MapViewHandle, platform } from "../../../platform";
import { MapPin } from "../../address/Map/MapPin";
import { type LatLng, MapUtil } from "../../address/MapUtil";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  /** Both in degrees. */
  rider: LatLng;
  customer: LatLng;
}

/**
 * A latitude span of 0.04 becomes 0.06, and the centre moves north by 0.006. Both places thus sit
 * a tenth of the map's height lower.
 */
function regionAround(places: readonly LatLng[]) {
  const [middle, span] = [MapUtil.centerOfGeographicCoordinates(places), MapUtil.distanceDelta(places)];
  // The header lies over the upper part, where the driver is not to hide.
  const latitudeDelta = span.lat * 1.5;
  return {
    latitude: middle.lat + latitudeDelta / 10,
    longitude: middle.lng,
    latitudeDelta,
    longitudeDelta: span.lng,
  };
}

/** The driver on the way to the customer. The map follows until a finger moves it. */
export function Z45OrderTrackingMap({ rider, customer }: Props) {
  const map = useRef<MapViewHandle>(null);
  // Nothing here sets it back, so following stays off until the component is mounted anew. As a
  // ref it changes without a render.
  const isMovedByHand = useRef(false);
  // Taken out as numbers, so that a new rider object with the same coordinates triggers neither
  // the effect nor new markers.
  const { lat, lng } = rider;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the driver moves
  useEffect(() => {
    if (!isMovedByHand.current) map.current?.animateToRegion(regionAround([{ lat, lng }, customer]));
  }, [lat, lng]);

  const markers = useMemo(() => {
    const { pinBike, pinHome } = ThemeManager.icons;
    return [
      {
        id: "customer",
        latitude: customer.lat,
        longitude: customer.lng,
        title: I18n.t("delivery_address"),
        icon: <MapPin icon={pinHome()} />,
      },
      {
        id: "rider",
        latitude: lat,
        longitude: lng,
        title: I18n.t("your_driver"),
        icon: <MapPin icon={pinBike()} size={50} />,
      },
    ];
  }, [lat, lng, customer.lat, customer.lng]);

  const { MapView } = platform.views;
  return (
    <MapView
      ref={map}
      initialRegion={regionAround([rider, customer])}
      markers={markers}
      onPanDrag={() => {
        isMovedByHand.current = true;
      }}
      style={styles.map}
    />
  );
}

const styles = StyleSheet.create({
  map: { width: "100%", height: "0.4 * $screenHeight" },
});
