/*
 * Shows the store of an order with its status and address, then the delivery address in words and
 * on a small map. The store comes from the order and the destination from the tracking data, and
 * either may be missing. The map is mounted from the start with a loader over it, since it has to
 * be there to report that it is ready.
 */
import { useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTDivider } from "../kit/HTDivider";
import { HTImage } from "../kit/HTImage";
import { HTLoader } from "../kit/HTLoader";
import type { HTOrderData, HTTrackOrderData } from "../orders/HTOrderData";
import { StoreStatus } from "../stores";
import { Icons } from "../theme/Icons";
import { DeviceHeight, DeviceWidth, HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { adjustCoordinate } from "../utils/adjustCoordinate";

interface StoreInfoPopupProps {
  store: HTOrderData["storeInfo"];
  trackOrder?: HTTrackOrderData;
}

/** Some streets around the door. */
const AROUND = 0.0028;

/**
 * Built once outside the component, so each render hands the map the same element.
 */
const marker = <Image source={Icons.destinationMarker()} style={{ width: 40, height: 40 }} />;

/** Who packs an order, and where it goes. */
export function StoreInfoPopup({ store, trackOrder }: StoreInfoPopupProps) {
  // Goes from false to true and never back, so the loader doesn't return while the popup stays
  // mounted.
  const [isMapReady, setMapReady] = useState(false);
  const { description, location } = trackOrder?.address ?? {};
  // Without a location, adjustCoordinate gets undefined for both. The result serves as the centre
  // of the map and as the marker's position, so the two coincide.
  const place = { latitude: adjustCoordinate(location?.lat), longitude: adjustCoordinate(location?.lng) };
  // Taken from the platform while rendering; the capital letter is what makes JSX treat it as a
  // component and not as a tag name.
  const { MapView } = platform.views;
  // The longitude span is the latitude span scaled by the device's proportions: on a screen of 400
  // by 800 it is 0.0028 * 400 / 800 = 0.0014. Only the initial region is set, so a location that
  // changes later moves the marker but not the view. StoreStatus isn't asked for the hours, so it
  // shows just open or closed.
  return (
    <View style={styles.content}>
      <View style={styles.store}>
        <HTImage source={store?.image} style={styles.logo} />
        <Text accessibilityRole="header" style={styles.name}>
          {store?.name}
        </Text>
        <View style={styles.facts}>
          <StoreStatus operationality={store?.operationality} />
          <HTDivider alignment="vertical" length={12} />
          <Text style={styles.area}>{store?.address}</Text>
        </View>
      </View>
      <View style={styles.address}>
        <Image source={Icons.locationPin()} style={styles.pin} />
        <Text style={styles.description}>{description}</Text>
      </View>
      <View style={styles.frame}>
        <MapView
          initialRegion={{
            ...place,
            latitudeDelta: AROUND,
            longitudeDelta: (AROUND * DeviceWidth) / DeviceHeight,
          }}
          markers={[{ ...place, id: "destination", icon: marker }]}
          zoomEnabled={false}
          scrollEnabled={false}
          onMapReady={() => setMapReady(true)}
          style={styles.map}
        />
        {isMapReady ? null : <HTLoader style={fill} />}
      </View>
    </View>
  );
}

/**
 * The frame needs its fixed height, as the map inside only fills what it is given, and its hidden
 * overflow cuts the map to the rounded corners.
 */
const styles = StyleSheet.create({
  content: {
    gap: HTSpacing.level9,
    paddingHorizontal: HTSpacing.level8,
    paddingTop: HTSpacing.level10,
    paddingBottom: `${HTSpacing.level8} + $safeAreaBottomSpacing`,
  },
  store: { alignItems: "center", gap: HTSpacing.level4 },
  logo: {
    width: 88,
    height: 88,
    borderWidth: 1,
    borderRadius: 44,
    borderColor: HTColors.backgroundCanvas,
  },
  name: {
    fontSize: HTFontSizes.level11,
    fontWeight: "bold",
    textAlign: "center",
    color: HTColors.fontPrimary,
  },
  facts: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4 },
  area: { flexShrink: 1, fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  address: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4 },
  pin: { width: 20, height: 20 },
  description: { flex: 1, fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  frame: { height: 180, overflow: "hidden", borderRadius: HTSpacing.level6 },
  map: { flex: 1 },
});
