import { useEffect, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { type MapRegion, platform } from "../../../platform";
import { Image } from "../../kit/Image";
import { UIManager } from "../../kit/UIManager";
import { getLatLng } from "../../marketplace/requestContext";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { AddressService, type CollectionPointData } from "../AddressService";
import { CollectionPointTypes } from "../CollectionPointTypes";
import { MapUtil } from "../MapUtil";

export interface MapProps {
  navigator: ScreenNavigator;
  offsetHeader?: "header" | "statusbar" | "none";
  /** Shows the surroundings of the customer's place. */
  isStaticMap?: boolean;
  disableCollectionPoint?: boolean;
  /** The kinds of collection points to leave out, joined by commas. */
  collectionPointFilter?: string;
}

const { LOCATION_FACTOR } = MapUtil;
const ZOOMED_OUT = 0.12;
const ZOOMED_IN = 0.005;

function pointsQuery(region: MapRegion, filter?: string): string {
  const scaled = (degrees = 0) => String(Math.round(degrees * LOCATION_FACTOR));
  const query = new URLSearchParams({
    lat: scaled(region.latitude),
    lng: scaled(region.longitude),
    lat_delta: scaled(region.latitudeDelta),
    lng_delta: scaled(region.longitudeDelta),
  });
  if (filter) query.set("collection_type_filter_out", filter);
  return `?${query}`;
}

function PointIcon({ collectionType }: CollectionPointData) {
  const { collectionPoint, collectionPointPickup } = ThemeManager.icons;
  const isPickup = collectionType === CollectionPointTypes.PICKUP_POINT;
  return (
    <View style={styles.point}>
      <Image source={isPickup ? collectionPointPickup() : collectionPoint()} style={styles.icon} />
    </View>
  );
}

/** The customer's surroundings, with the collection points in them. */
export function AddressMap(props: MapProps) {
  const { offsetHeader = "header", isStaticMap, disableCollectionPoint, collectionPointFilter } = props;
  const [points, setPoints] = useState<readonly CollectionPointData[]>([]);
  const [start] = useState<MapRegion | undefined>(() => {
    const { lat, lng } = getLatLng() ?? {};
    const span = isStaticMap ? ZOOMED_OUT : ZOOMED_IN;
    if (!lat || !lng) return undefined;
    return {
      latitude: lat / LOCATION_FACTOR,
      longitude: lng / LOCATION_FACTOR,
      latitudeDelta: span,
      longitudeDelta: span,
    };
  });

  /** Only the answer for the region that is shown now counts. */
  const turn = useRef(0);
  useEffect(() => {
    return () => {
      turn.current += 1;
    };
  }, []);
  const search = async (region: MapRegion) => {
    if (disableCollectionPoint) return;
    turn.current += 1;
    const own = turn.current;
    const query = pointsQuery(region, collectionPointFilter);
    const answer = await AddressService.getCollectionPoints(query).catch(() => undefined);
    if (answer && own === turn.current) setPoints(answer.data.allCollectionPoints ?? []);
  };

  const markers = useMemo(
    () =>
      points.map((point) => ({
        id: point.collectionPointCode,
        latitude: point.lat / LOCATION_FACTOR,
        longitude: point.lng / LOCATION_FACTOR,
        title: point.area,
        icon: <PointIcon {...point} />,
      })),
    [points],
  );
  const { MapView } = platform.views;
  return (
    <View style={[styles.map, { paddingTop: UIManager.contentTopOffset(offsetHeader) }]}>
      <MapView
        style={styles.map}
        initialRegion={start}
        markers={markers}
        // Within a page the wheel and two fingers move the page.
        zoomEnabled={!isStaticMap}
        onRegionChangeComplete={search}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  point: { padding: 7, borderRadius: 18, backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow() },
  icon: { width: 20, height: 20 },
});
