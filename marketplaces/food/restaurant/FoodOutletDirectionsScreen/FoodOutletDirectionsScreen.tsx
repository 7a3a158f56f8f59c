/*
 * Shows a restaurant's address, its phone number and a map that opens in a maps app. Each part
 * depends on its own piece of the restaurant's data and is left out when that is missing, so a
 * restaurant with none of them gives an empty page. The map itself can't be scrolled or zoomed;
 * the button over it is the way to a map that can be used.
 */
import type { ReactNode } from "react";
import { Platform, View } from "react-native";
import { platform } from "../../../../platform";
import { MapUtil } from "../../../../src/address/MapUtil";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodRestaurantData } from "../../FoodRestaurantData";

/**
 * Kept apart from ScreenProps because ScreenComponent takes the screen's own props as its type
 * argument.
 */
interface Outlet {
  restaurant: FoodRestaurantData;
}
export type FoodOutletDirectionsScreenProps = ScreenProps & Outlet;

/** In degrees: the pin stands above the button in the middle of the map. */
const pinAboveMiddle = 0.0012;

/**
 * The icon keeps its fixed size and the children share the rest of the width, one below the other.
 * The styles are declared further down, which works because they are read at rendering, after the
 * module has run.
 */
const Row = ({ icon, children }: { icon: ImageSource; children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.text}>{children}</View>
  </View>
);

/** Where a restaurant is, for who comes for the food. */
export const FoodOutletDirectionsScreen: ScreenComponent<Outlet> = ({
  restaurant,
}: FoodOutletDirectionsScreenProps) => {
  // The name falls back to an empty text because the pin's title and openMap both take it.
  const { name = "", address, phone, customerDistance } = restaurant;
  // A distance of 0 stays 0 here and is dropped by filter(Boolean) below, as a missing one is, so
  // the address then stands alone without the dot.
  const distance = customerDistance && I18n.t("food_kilometres", { count: customerDistance });
  // Without a location neither the map nor its button is drawn. With a latitude of 25.2 the map is
  // centred on 25.1988, so the pin lies north of the centre and the button does not cover it.
  const location = MapUtil.formatLocation(restaurant.location);
  const { MapView } = platform.views;
  const { addressPin, pickupDetailsPhone } = ThemeManager.icons;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={styles.content}>
        {address ? (
          <Row icon={addressPin()}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.plain}>{[address, distance].filter(Boolean).join(" · ")}</Text>
          </Row>
        ) : null}
        {phone ? (
          <Row icon={pickupDetailsPhone()}>
            <Touchable accessibilityLabel={undefined} onPress={() => callPhone(phone)}>
              <Text style={styles.phone}>{phone}</Text>
            </Touchable>
          </Row>
        ) : null}
      </View>
      {location ? (
        <View style={styles.map}>
          <MapView
            initialRegion={{
              latitude: location.lat - pinAboveMiddle,
              longitude: location.lng,
              ...MapUtil.ZOOMED_IN_DELTA,
            }}
            markers={[{ id: "outlet", latitude: location.lat, longitude: location.lng, title: name }]}
            scrollEnabled={false}
            zoomEnabled={false}
            style={styles.streets}
          />
          <PrimaryButton
            title={I18n.t("food_open_map")}
            onPress={() => void MapUtil.openMap(location, name).catch(() => undefined)}
            style={styles.button}
          />
        </View>
      ) : null}
    </ScrollView>
  );
};
// The title is named by a string, so renaming the component's registration means changing it here
// too.
FoodOutletDirectionsScreen.options = () => ({
  topBar: { title: { component: { name: "zarn.FoodOutletDirectionsTitle", alignment: "center" } } },
});

/**
 * The streets are laid absolutely over the whole map box and drawn before the button, which is why
 * the centred button shows on top. The box grows into what the rows leave free, but keeps at least
 * 320. The phone number is written left to right even in Arabic.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$foodLightBlueColor" },
  page: { flexGrow: 1 },
  content: { gap: 1, marginTop: 10 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 16, height: 16 },
  // Arabic letters stand lower there than the icon beside them.
  text: { flex: 1, gap: 2, marginVertical: () => (I18n.isRTL() && Platform.OS === "android" ? -3 : 0) },
  name: { fontSize: 15, fontWeight: "bold", color: "$foodChineseBlack" },
  plain: { fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
  phone: { fontSize: 15, fontFamily: "Proxima Nova", color: "$accentColor", writingDirection: "ltr" },
  map: { flexGrow: 1, minHeight: 320, marginTop: 10, alignItems: "center", justifyContent: "center" },
  streets: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
  button: { paddingHorizontal: 24, borderRadius: 4, backgroundColor: "$pinkColor" },
});
