/*
 * Shows a card for the outlet with up to two links, one that opens its place on a map and one that
 * calls it. The restaurant data decides which links appear, and a press goes through a small
 * helper that starts the device action and then records an analytics event. Nothing is awaited, so
 * the events count presses rather than opened maps or finished calls.
 */
import { View } from "react-native";
import { MapUtil } from "../../../../src/address/MapUtil";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodTrackedRestaurantData } from "../FoodOrderTrackingData";
import { ContactCard } from "./ContactCard";

/**
 * Stamps both events of this card with the same src, so that neither press handler can leave it
 * out.
 */
const track = (event: string) => AnalyticsZAT.track(event, { src: "tracking_page" });

function openOutletMap(lat: number, lng: number, name = ""): void {
  // A rejection is swallowed: the customer sees no error when the map can't be opened, and the
  // event is sent all the same. Without the catch the failure would surface as an unhandled
  // rejection.
  MapUtil.openMap({ lat, lng }, name).catch(() => undefined);
  track("restaurant_directions");
}

function callOutlet(phone: string): void {
  callPhone(phone);
  track("call_restaurant");
}

/** For who collects the order: where, and whom to ask. */
export function RestaurantInfo({ restaurant }: { restaurant: FoodTrackedRestaurantData }) {
  const { name, address, phone } = restaurant;
  // Without a usable place the map link is left out, and without a phone the call link. The
  // separator needs both, and with neither the whole row goes, so that its top border doesn't
  // stand there alone.
  const place = MapUtil.formatLocation(restaurant.location);
  const { store, foodMapPinPinkFilled, foodCall } = ThemeManager.icons;
  return (
    <ContactCard icon={store()} name={name} description={address}>
      {place || phone ? (
        <View style={styles.links}>
          {place ? (
            <Link
              icon={foodMapPinPinkFilled()}
              title={I18n.t("food_location_on_map")}
              onPress={() => openOutletMap(place.lat, place.lng, name)}
            />
          ) : null}
          {place && phone ? <View style={styles.separator} /> : null}
          {phone ? (
            <Link icon={foodCall()} title={I18n.t("food_call_outlet")} onPress={() => callOutlet(phone)} />
          ) : null}
        </View>
      ) : null}
    </ContactCard>
  );
}

const Link = ({ icon, title, onPress }: { icon: ImageSource; title: string; onPress: () => void }) => (
  <Button
    title={title}
    onPress={onPress}
    renderBefore={() => <Image source={icon} style={styles.icon} />}
    style={styles.link}
    innerStyle={styles.linkInner}
    textStyle={styles.linkText}
  />
);

const styles = StyleSheet.create({
  links: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 12,
    paddingTop: 4,
    borderTopWidth: 1,
    borderColor: "$foodBrightGray",
  },
  link: { flex: 1, flexDirection: "row", minHeight: 44, alignItems: "center", justifyContent: "center" },
  linkInner: { flexShrink: 1 },
  linkText: { fontSize: "$increasedBaseFont", fontWeight: "600", color: "$accentColor" },
  icon: { width: 16, height: 16, marginEnd: 6 },
  separator: { width: 1, height: 20, marginHorizontal: 8, backgroundColor: "$foodBrightGray" },
});
