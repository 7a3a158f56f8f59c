/*
 * Draws the row that names the delivery area and tells when groceries can arrive. Address, map
 * pin, slot and the kind of checkout come from the store, so the row follows them without props.
 * Pressing the area opens a modal to change it. Beside it stands a cut-off timer for auto
 * checkout, or else the next delivery if there is a slot. Without a slot a notice is added, which
 * with auto checkout appears together with the timer.
 */
import { View } from "react-native";
import { platform } from "../../../../../platform";
import { I18n } from "../../../../../src/i18n/I18n";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { DailyDeliverySlot } from "../../../DailyDeliverySlot";
import { isAutoCheckout } from "../../../isAutoCheckout";
import type { DailySlotData } from "../../DailyCartData";
import { DailyTimer } from "../../slots/DailyTimer";

interface Props {
  navigator: ScreenNavigator;
}

/**
 * The message is optional, and its presence alone decides which form NextDelivery takes.
 */
type HeaderSlot = DailySlotData & { instantDeliveryMessage?: string };

/** Where the first generation's groceries go, and when they can come. */
export function DailyGlobalInfo({ navigator }: Props) {
  const selectedPin = useAppSelector(({ whoami }) => whoami.selectedPin);
  const address = useAppSelector(({ address: { addresses } }) =>
    addresses.find(({ defaultShipping }) => defaultShipping),
  );
  // A missing slot becomes an empty object, so its fields can be read below without a check;
  // hasSlot tells the two cases apart by counting keys.
  const slot = useAppSelector(({ cart }) => cart.dailyHeaderDeliverySlot) ?? {};
  // With auto checkout the timer is keyed by its expiry time, so a new expiry mounts a fresh timer
  // in place of the running one.
  const isAuto = useAppSelector(({ cart }) => isAutoCheckout(cart.dailyExperience));
  // Must stay below the selectors: React needs the same hooks in the same order on every render,
  // also when nothing is drawn.
  if (!Marketplace.isDaily()) return null;

  const hasSlot = Object.keys(slot).length > 0;
  // Uses || and not ??, so an empty area in the address also falls through to the pin's, and in
  // the end to an empty string.
  const area = address?.area || selectedPin?.area || "";
  // Whoever has a default shipping address gets the address list. Otherwise the map opens,
  // starting from the pin if one is set.
  const changeAddress = () =>
    void oneAtATime(navigator).showModal(
      address
        ? { screen: "zarn.DailyAddressSelectScreen" }
        : { screen: "zarn.InitMapScreen", passProps: { location: selectedPin } },
    );
  const { deliveryLocation, arrowDownLocation, dailyNoSlotAvailable } = ThemeManager.icons;
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={`${I18n.t("deliver_to")} ${area}`}
        onPress={changeAddress}
        style={styles.place}
      >
        <Image source={deliveryLocation()} style={styles.icon} />
        <Text numberOfLines={1} style={styles.area}>
          {area}
        </Text>
        <Image source={arrowDownLocation()} style={styles.arrow} />
      </Touchable>
      {isAuto ? (
        <DailyTimer
          key={slot.deliverySlotExpires}
          deliverySlotExpires={slot.deliverySlotExpires}
          renderText={renderCutOff}
          style={styles.timer}
        />
      ) : hasSlot ? (
        <NextDelivery slot={slot} navigator={navigator} />
      ) : null}
      {hasSlot ? null : (
        <View style={styles.noSlot}>
          <Image source={dailyNoSlotAvailable()} style={styles.arrow} />
          <Text style={styles.noSlotText}>{I18n.t("daily_no_delivery_slot_available")}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Stands outside the component, so the timer is given the same function on every render.
 */
const renderCutOff = () => (
  <Text numberOfLines={2} style={styles.cutOff}>
    {I18n.t("daily_cutoff_timer_text")}
  </Text>
);

/**
 * An instant delivery message is shown as HTML next to a looping or single animation that starts
 * by itself. Without one, the truck, a caption and the slot are shown, and the slot can't be
 * edited from here.
 */
function NextDelivery({ slot, navigator }: Props & { slot: HeaderSlot }) {
  const { VectorAnimation } = platform.views;
  const { dailyInstantTagAnimated, dailyDeliveryTruck } = ThemeManager.icons;
  return slot.instantDeliveryMessage ? (
    <>
      <VectorAnimation source={dailyInstantTagAnimated()} autoPlay style={styles.flash} />
      <HtmlView value={slot.instantDeliveryMessage} stylesheet={{ p: styles.message }} />
    </>
  ) : (
    <>
      <Image source={dailyDeliveryTruck()} style={styles.icon} />
      <Text numberOfLines={2} style={styles.earliest}>
        {I18n.t("daily_earliest_delivery")}
      </Text>
      <DailyDeliverySlot deliverySlot={slot} navigator={navigator} isEditable={false} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 48,
    marginHorizontal: "$edgeSpacing",
    marginBottom: 4,
  },
  place: { flex: 1, flexDirection: "row", alignItems: "center", gap: 6, minHeight: 44 },
  icon: { width: 18, height: 18 },
  arrow: { width: 14, height: 14 },
  area: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  timer: { flex: 1.7, justifyContent: "flex-end" },
  cutOff: { flexShrink: 1, maxWidth: 100, fontSize: 10, fontWeight: "bold", textAlign: "right" },
  flash: { width: 22, height: 22 },
  message: { fontSize: 12 },
  earliest: { maxWidth: 40, fontSize: 9, lineHeight: 12, fontWeight: "bold" },
  noSlot: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$lightPinkColor",
    backgroundColor: "$lightGrayColor",
  },
  noSlotText: { fontSize: 10, fontWeight: "bold", color: "$fadedRedColor" },
});
