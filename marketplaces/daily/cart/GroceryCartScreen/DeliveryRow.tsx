/*
 * Shows the delivery slot and the address in one pressable row. The slot comes from the store's
 * cart data, the address from `useDeliveryPlace`. A press opens the slots modal when there is an
 * address, and otherwise hands over to that hook's `change`.
 */
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { slotText } from "../../slots/slotText";
import { useDeliveryPlace } from "../../slots/useDeliveryPlace";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Handed on to the slots screen as it is; this row doesn't call it.
   */
  onSubmit: () => void;
}

/** When the cart comes, and where. A press changes both. */
export function DeliveryRow({ navigator, onSubmit }: Props) {
  // May be missing, or come without a name. A slot with just the code "S1" makes the row fall back
  // to the general label, so the clock isn't left without words.
  const defaultSlot = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot);
  const { address, text, change } = useDeliveryPlace();
  // Both branches of the press use this one opener, so the limit on opening several screens holds
  // whichever way the press goes.
  const opener = oneAtATime(navigator);
  const goToDeliverySlotScreen = () =>
    void opener.showModal({
      screen: "zarn.GroceryDeliverySlotsScreen",
      passProps: { defaultSlot, trackSource: "cart_screen", onSubmit },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  const { groceryDeliveryTime, groceryDivider, groceryAddressSlot, groceryArrowDownBlack } =
    ThemeManager.icons;
  // No label is set, so the row gets its name from the texts inside it, the time and the address.
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => (address ? goToDeliverySlotScreen() : change(opener))}
      style={styles.row}
    >
      <Image source={groceryDeliveryTime()} style={styles.icon} />
      <Text numberOfLines={1} style={styles.slot}>
        {slotText(defaultSlot) || I18n.t("grocery_delivery_time")}
      </Text>
      <Image source={groceryDivider()} style={styles.icon} />
      <Image source={groceryAddressSlot()} style={styles.icon} />
      <Text numberOfLines={3} style={styles.address}>
        {text}
      </Text>
      <Image source={groceryArrowDownBlack()} style={styles.icon} />
    </Touchable>
  );
}

/**
 * The slot doesn't shrink. The address takes the room that is left and wraps, to at most three
 * lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  icon: { width: 16, height: 16 },
  slot: { flexShrink: 0, fontSize: 14, fontWeight: "bold" },
  address: { flex: 1, fontSize: 14, lineHeight: 18 },
});
