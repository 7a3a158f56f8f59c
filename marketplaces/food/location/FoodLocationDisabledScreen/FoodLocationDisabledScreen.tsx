/*
 * Offers the ways to say where the food goes when the phone gave no position. The store decides
 * which rows appear, and a default address decides what a found position does: it opens the map
 * for a new address, or else becomes the pin. The location prompt asks the phone and hands the
 * position back; the other rows close the sheet and then open a modal screen.
 */
import { useEffect } from "react";
import { View } from "react-native";
import type { LocationError } from "../../../../src/address/LocationProvider";
import { MapUtil } from "../../../../src/address/MapUtil";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector, useAppStore } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { sheetStyles } from "../../menu/sheetStyles";
import { changePin, createAddress } from "../moveDelivery";
import { useLocationPrompt } from "../useLocationPrompt";
import { ActionButton } from "./ActionButton";

export interface FoodLocationDisabledScreenProps extends ScreenProps {
  /** Why the phone gave no position. */
  errorStatus?: LocationError;
}

/** Asks where the food goes, since the phone doesn't tell. */
export function FoodLocationDisabledScreen({ navigator, errorStatus }: FoodLocationDisabledScreenProps) {
  const store = useAppStore();
  // Only a default address counts: a signed-in customer whose addresses include no default is
  // still offered the map and a new address.
  const hasAddress = useAppSelector(({ address }) =>
    address.addresses.some(({ defaultShipping }) => defaultShipping),
  );
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const { sheet, close } = useSheet();
  useEffect(() => AnalyticsZAT.track("gps_popup_shown"), []);

  // The prompt calls this through an effect event, so hasAddress is the value at the time the
  // position arrives, not the one at the press.
  const prompt = useLocationPrompt(navigator, errorStatus, ({ coords }) => {
    // The phone gives degrees, while the server's positions are scaled by ten million: 25.1
    // becomes 251 million.
    const position = {
      lat: coords.latitude * MapUtil.LOCATION_FACTOR,
      lng: coords.longitude * MapUtil.LOCATION_FACTOR,
    };
    close();
    // changePin catches its own errors and shows them, so its promise can be let go.
    if (hasAddress) createAddress(store, navigator, position);
    else void changePin(store, position);
  });
  const chooseOnMap = () => {
    AnalyticsZAT.track("gps_manual_click");
    close();
    // Read at the press rather than through a selector: the map gets the newest pin, and a change
    // of pin doesn't render the sheet again. It is null while no pin is set.
    const location = store.getState().whoami.selectedPin;
    void navigator.showModal({ screen: "zarn.InitMapScreen", passProps: { location } });
  };
  const changeAddress = () => {
    close();
    // Without a position the new address starts from the pin. createAddress tracks an event of its
    // own, so the one below belongs to the list of addresses alone.
    if (!hasAddress) return createAddress(store, navigator);
    AnalyticsZAT.track("gps_addresslist_click");
    void navigator.showModal({
      screen: "zarn.AddressSelectScreen",
      passProps: { isGlobalAddressChange: true },
    });
  };

  const { icons } = ThemeManager;
  // The row that ends the list has no line beneath it. For a guest without an address that is the
  // map row; for a signed-in customer the address row follows and takes its place.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_where_want_order")}
      animationArbitraryHeight={350}
      contentContainerStyle={sheetStyles.sheet}
      onDismiss={() => AnalyticsZAT.track("gps_popup_close")}
    >
      {() => (
        <View style={sheetStyles.content}>
          <Text accessibilityRole="header" style={sheetStyles.title}>
            {I18n.t("food_where_want_order")}
          </Text>
          <Text style={sheetStyles.text}>{I18n.t("food_unable_detect_location")}</Text>
          <View style={styles.rows}>
            <ActionButton
              title="food_deliver_current_location"
              icon={icons.foodSniperScope()}
              isLoading={prompt.isLoading}
              onPress={prompt.press}
            />
            {hasAddress ? null : (
              <ActionButton
                title="food_enter_location"
                icon={icons.foodRestaurantSearch()}
                isLast={!isSignedIn}
                onPress={chooseOnMap}
              />
            )}
            {isSignedIn ? (
              <ActionButton
                title={hasAddress ? "food_choose_address" : "food_add_address"}
                icon={icons.foodMapPinBlack()}
                isLast
                onPress={changeAddress}
              />
            ) : null}
          </View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({ rows: { marginTop: 12 } });
