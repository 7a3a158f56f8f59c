/*
 * Draws the map with its markers and lays the pin over the middle as an ordinary view. The pin
 * doesn't move over the map: the map moves under it, and the region reported when it settles is
 * the place chosen. Events of the map go to `useMap`'s result; just the lifting of the pin during
 * a move is kept here.
 */
import { memo, useMemo, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { FlavorManager } from "../../api/FlavorManager";
import { joinWords } from "../../i18n/joinWords";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { ThemeManager } from "../../theme/ThemeManager";
import { getCollectionPointData } from "../getCollectionPointData";
import { MapUtil } from "../MapUtil";
import { HuaweiMapView } from "./HuaweiMapView";
import { styles } from "./styles";
import type { useMap } from "./useMap";

interface Props {
  map: ReturnType<typeof useMap>;
  isStaticMap?: boolean;
}

/**
 * Compares two plain values, so choosing another point leaves the icons of the unaffected markers
 * without a new render.
 */
const MarkerIcon = memo(({ collectionType, isSelected }: { collectionType: string; isSelected: boolean }) => (
  <View style={[styles.marker, isSelected && styles.selectedMarker]}>
    <Image source={getCollectionPointData(collectionType).icon} style={styles.markerIcon} />
  </View>
));

/** The map itself, with the collection points on it and the pin in its middle. */
export function MapCanvas({ map, isStaticMap }: Props) {
  const { points, area, showCollectionPoints } = map;
  const [isMoving, setMoving] = useState(false);
  // With A chosen and the points shown, A's marker replaces the pin. Switching the points off
  // brings the pin back, though A is still chosen.
  const { points: listed, selectedCode } = points;
  // Each start and end of a move renders this component again. Keeping the array spares the map a
  // new set of markers each time. Positions are divided because the server sends scaled numbers
  // and the map wants degrees.
  const markers = useMemo(
    () =>
      (showCollectionPoints ? listed : []).map((point) => ({
        id: point.collectionPointCode,
        latitude: point.lat / MapUtil.LOCATION_FACTOR,
        longitude: point.lng / MapUtil.LOCATION_FACTOR,
        title: joinWords([getCollectionPointData(point.collectionType).title, point.area]),
        icon: (
          <MarkerIcon
            collectionType={point.collectionType}
            isSelected={point.collectionPointCode === selectedCode}
          />
        ),
      })),
    [listed, selectedCode, showCollectionPoints],
  );
  /** A collection point that is chosen is marked itself. */
  const hasPin = !isStaticMap && !(selectedCode && showCollectionPoints);
  // Both views take the same props and handle, so the rest needn't know which one is in use.
  const MapView = FlavorManager.isHuawei ? HuaweiMapView : platform.views.MapView;
  return (
    <>
      <MapView
        ref={map.view}
        style={styles.map}
        initialRegion={map.getInitialRegion()}
        markers={markers}
        showsUserLocation
        // Within a page the wheel and two fingers move the page.
        zoomEnabled={!isStaticMap}
        onMapReady={map.readBoundaries}
        onPanDrag={map.startDrag}
        onRegionChange={() => setMoving(true)}
        onRegionChangeComplete={(region) => {
          // Lowers the pin before the new place is passed on, where its area is looked up; the pin
          // shows a loader while that runs.
          setMoving(false);
          map.regionChangeComplete(region);
        }}
        onMarkerPress={map.setCollectionPoint}
      />
      {hasPin && (
        <View style={styles.pinPlace}>
          <View style={[styles.pin, isMoving && styles.liftedPin]}>
            {area.isLoading ? (
              <Loader size={24} />
            ) : (
              <Image source={ThemeManager.icons.mapPin()} style={styles.pinIcon} />
            )}
          </View>
          <View style={styles.pinFoot} />
        </View>
      )}
    </>
  );
}
