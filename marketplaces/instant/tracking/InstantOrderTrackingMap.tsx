/*
 * Places the customer's door and, once known, the rider on a map. Both locations pass through
 * `MapUtil.formatLocation` first, and without a usable door there is no map at all.
 */
import { MapUtil } from "../../../src/address/MapUtil";
import { DeliveryMap } from "../../../src/delivery/DeliveryMap";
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
  // The address is a prop of its own because the screen keeps it while later answers in `data` may
  // lack it.
  const home = MapUtil.formatLocation(address?.location);
  if (!home) return null;
  const rider = MapUtil.formatLocation(data.rider?.location);
  const { pinBike, pinHome } = ThemeManager.icons;
  const door = { id: "home", at: home, title: I18n.t("delivery_address"), icon: pinHome(), size: 40 };
  // Without a location this stays falsy, and the map gets the door alone.
  const bike = rider && { id: "rider", at: rider, title: I18n.t("instant_rider"), icon: pinBike(), size: 50 };
  return (
    <DeliveryMap
      // With the first sight of a rider the map begins anew, around both.
      key={String(Boolean(rider))}
      places={bike ? [door, bike] : [door]}
      style={rider ? styles.way : styles.home}
    />
  );
}

/**
 * The map grows once there is a way to show: on a screen 880 high, from 200 to about 293.
 */
const styles = StyleSheet.create({
  home: { width: "100%", height: "$screenHeight / 4.4" },
  way: { width: "100%", height: "$screenHeight / 3" },
});
