import { memo, useState } from "react";
import { View } from "react-native";
import { CollectionPointTypes } from "../../../address/CollectionPointTypes";
import { Map as AddressMap } from "../../../address/Map";
import { getLatLng } from "../../../marketplace/requestContext";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { Frame } from "../../CmsPage";

/** The server names the pins by other words than the collection points. */
const showNames = {
  [CollectionPointTypes.LOCKER]: "locker",
  [CollectionPointTypes.PICKUP_POINT]: "pickup_points",
} as const;

export interface StaticMap extends Frame {
  showPins?: readonly (typeof showNames)[keyof typeof showNames][];
}

interface StaticMapModuleProps extends Pick<StaticMap, "showPins"> {
  navigator: ScreenNavigator;
}

/** The kinds that a map leaves out; none where two or more are wanted, or nothing is said. */
export function collectionPointFilter(showPins?: readonly string[]): string {
  if (!showPins || showPins.length > 1) return "";
  return Object.entries(showNames)
    .filter(([, showName]) => !showPins.includes(showName))
    .map(([type]) => type)
    .join(",");
}

/** Where orders can be collected nearby. */
export const StaticMapModule = memo(({ navigator, showPins }: StaticMapModuleProps) => {
  const [place] = useState(getLatLng);
  return (
    <View style={styles.box}>
      <AddressMap
        isStaticMap
        location={place && { latitude: place.lat, longitude: place.lng }}
        disableCollectionPoints={false}
        offsetHeader="none"
        navigator={navigator}
        collectionPointFilter={collectionPointFilter(showPins)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ box: { height: "$screenHeight / 2" } });
