/*
 * Draws the checkout's box for a cart that the shop orders by itself. The delivery slot from the
 * cart feeds both the countdown in the strip and the sentence below it, and a missing payment
 * method changes the colours and the wording. The button only opens the mode sheet with the props
 * that came in; nothing is switched off here directly.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { GroceryTimer } from "../../cart/GroceryTimer";
import { orderEndOf } from "../../cart/orderEndOf";
import { GroceryButton } from "../../ScreenFooter";
import { type GroceryExperienceSwitchProps, openModeSheet } from "../../slots/GroceryExperienceSwitch";
import { slotText } from "../../slots/slotText";

/** Says that the shop orders by itself, until when the cart can change, and how to order oneself again. */
export function AutoCheckoutBox(props: GroceryExperienceSwitchProps) {
  const slot = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot);
  // Missing details, a missing code and an empty one all count as unpaid. The selector gives a
  // plain boolean, so other changes to the payment don't redraw the box on its account.
  const isUnpaid = useAppSelector(
    ({ groceryCart }) => !groceryCart.cartData.paymentDetails?.paymentMethodCode,
  );
  return (
    <View style={[styles.box, isUnpaid && styles.unpaid]}>
      <View style={[styles.strip, isUnpaid && styles.unpaidStrip]}>
        <Text allowFontScaling style={styles.title}>
          {I18n.t("grocery_good_morning_mode")}
        </Text>
        <GroceryTimer deliverySlotExpires={orderEndOf(slot)} />
      </View>
      <View style={styles.content}>
        <Text allowFontScaling style={styles.text}>
          {I18n.t(isUnpaid ? "grocery_gmm_needs_payment" : "grocery_gmm_orders_for_you", {
            slot: slotText(slot),
          })}
        </Text>
        <GroceryButton
          title={I18n.t("grocery_disable_good_morning_mode")}
          isOutlined
          onPress={() => openModeSheet(props)}
        />
      </View>
    </View>
  );
}

/**
 * `unpaid` and `unpaidStrip` change colours alone and stand after the base styles in their arrays,
 * which lets them override the gold. Border and strip must change together, or the box shows two
 * colours.
 */
const styles = StyleSheet.create({
  box: {
    overflow: "hidden",
    margin: "$edgeSpacing",
    borderWidth: 1,
    borderColor: "$groceryGold",
    borderRadius: 8,
  },
  unpaid: { borderColor: "$groceryTreePoppy" },
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 14,
    backgroundColor: "$groceryGold",
  },
  unpaidStrip: { backgroundColor: "$groceryTreePoppy" },
  title: { flexShrink: 1, fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  content: { gap: 12, padding: 14, backgroundColor: "$dailyScotchMistColor" },
  text: { fontSize: 14, lineHeight: 20 },
});
