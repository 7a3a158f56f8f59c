/*
 * Draws a bar with two buttons, one for the place of delivery and one for its time. Both texts
 * come from the store: the place from the default address or else the selected pin, the time from
 * the slot in the cart. The component keeps no state of its own, so a change made in one of the
 * opened sheets shows here once the store has it. The half with the time stays away until there is
 * something certain to say.
 */
import { Platform, View } from "react-native";
import { NavigationUtil } from "../../../src/analytics/NavigationUtil";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { ScreenState } from "../../../src/store/states";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { slotText } from "../slots/slotText";

interface Props {
  navigator: ScreenNavigator;
}

/** Where the groceries go, and when they come. Each can be changed here. */
export function GroceryGlobalInfo({ navigator }: Props) {
  // Used twice: its area can name the place while no address does, and the map is given it as
  // `location`.
  const pin = useAppSelector(({ whoami }) => whoami.selectedPin);
  // Undefined where no address is the default one, which also decides what a press opens.
  const address = useAppSelector(({ address: { addresses } }) =>
    addresses.find(({ defaultShipping }) => defaultShipping),
  );
  const slot = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot);
  // Until the cart has come nobody knows whether there are times left.
  const isTimeKnown = useAppSelector(
    ({ groceryCart: { screenState } }) =>
      screenState === ScreenState.SUCCESS || screenState === ScreenState.RELOADING,
  );
  // Renamed, because `area` below is the name that is shown in the end.
  const { area: ownArea, selectedAddressArea, streetAddress } = address ?? {};
  // With `||` empty text is passed over like a missing one: an `area` of "" with a
  // `selectedAddressArea` of "Marina" gives "Marina". The last choice asks the customer to choose,
  // so the button is never without words.
  const area = ownArea || selectedAddressArea || streetAddress || pin?.area || I18n.t("deliver_to_choose");
  // A slot without a code counts as none, and the empty text stands for that further down.
  const time = slot?.code ? slotText(slot) : "";

  const options = NavigationUtil.getNonFullScreenModalOptions();
  // A default address leads to the list, where another can be picked; without one the map comes
  // first. `oneAtATime` keeps a second quick press from opening another sheet.
  const changeAddress = () =>
    void oneAtATime(navigator).showModal(
      address
        ? { screen: "zarn.DailyAddressSelectScreen", options }
        : { screen: "zarn.InitMapScreen", passProps: { location: pin } },
    );
  const changeSlot = () =>
    void oneAtATime(navigator).showModal({ screen: "zarn.GroceryDeliverySlotsScreen", options });

  const { deliveryLocation, dailyDeliveryTruck, dailyDeliverySlotArrow } = ThemeManager.icons;
  // A known slot is shown whatever the state of the cart. Without one, the words for no slot wait
  // for a cart that has come, and they stay during a reload, so the bar doesn't jump.
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={`${I18n.t("deliver_to")} ${area}`}
        onPress={changeAddress}
        style={[styles.part, styles.place]}
      >
        <Image source={deliveryLocation()} style={styles.icon} />
        <Text numberOfLines={2} style={styles.area}>
          {area}
        </Text>
      </Touchable>
      {time || isTimeKnown ? (
        <>
          <View style={styles.divider} />
          <Touchable
            accessibilityLabel={`${I18n.t("grocery_delivery_time")} ${time || I18n.t("grocery_no_slot")}`}
            onPress={changeSlot}
            style={styles.part}
          >
            <Image source={dailyDeliveryTruck()} style={styles.icon} />
            <Text numberOfLines={1} style={time ? styles.time : styles.noSlot}>
              {time || I18n.t("grocery_no_slot")}
            </Text>
            <View style={styles.circle}>
              <Image source={dailyDeliverySlotArrow()} style={styles.arrow} />
            </View>
          </Touchable>
        </>
      ) : null}
    </View>
  );
}

/**
 * The place takes the width that the time leaves over, which is why its name may wrap to two lines
 * while the time keeps to one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: "$edgeSpacing",
    // The margins above and below add up to 8 on either side of this choice: 0 and 8 on Android, 4
    // and 4 elsewhere.
    marginTop: () => (Platform.OS === "android" ? 0 : 4),
    marginBottom: () => (Platform.OS === "android" ? 8 : 4),
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: "$groceryZirconColor",
  },
  part: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 44 },
  place: { flex: 1 },
  icon: { width: 15, height: 15 },
  area: { flexShrink: 1, fontSize: 15, lineHeight: 18, fontWeight: "600" },
  divider: { width: 1, height: 20, marginHorizontal: 10, backgroundColor: "$borderColor" },
  /** Beside "Today 08:00 – 11:00" a small phone has room for the area, too. */
  time: { fontSize: () => (ThemeManager.metrics.screenWidth() <= 320 ? 13 : 15), fontWeight: "bold" },
  noSlot: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: "$lightPinkColor",
    fontSize: 10,
    fontWeight: "bold",
    color: "$fadedRedColor",
    backgroundColor: "$lightGrayColor",
  },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: "$groceryGhostWhiteColor",
  },
  arrow: { width: 12, height: 12 },
});
