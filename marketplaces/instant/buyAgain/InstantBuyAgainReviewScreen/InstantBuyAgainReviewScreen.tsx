/*
 * Lets the customer correct a large cart before it is sent. The products handed over are joined
 * into one list, and the quantities are state that runs parallel to it by position. Each change
 * recomputes the load, which drives the bar, the notice and the bo flag. Updating sends the full
 * quantity of each listed product through useBulkUpdate, which also closes the modal on success.
 * Nothing reaches the server before that.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useNoWayBack } from "../../../../src/navigation/useNoWayBack";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { InstantModalHeader } from "../../InstantModalHeader";
import { InstantBuyAgainProduct } from "../../product/InstantBuyAgainProduct";
import { BulkButton } from "../BulkButton";
import type { BuyAgainPage, PreviousOrderItem, Volumetrics } from "../BuyAgainPage";
import { exceeds, withItems } from "../capacity";
import { useBulkUpdate } from "../useBulkUpdate";
import { CapacityNotice } from "./CapacityNotice";
import { VolumetricStatusBar } from "./VolumetricStatusBar";

export interface InstantBuyAgainReviewScreenProps extends ScreenProps {
  /** Of the cart with all that was chosen. */
  currentVolumetrics: Volumetrics;
  cartLimit?: Volumetrics;
  bulkyCartLimit?: Volumetrics;
  reviewText?: BuyAgainPage["reviewText"];
  /** What was chosen, and what else of the order is in the cart. */
  orderAgainItems: readonly PreviousOrderItem[];
  cartItems: readonly PreviousOrderItem[];
  trackingParams: { oid: string; total_qty: number; atc_amt: number; bo: boolean; vd: string; wd: string };
}

/**
 * The number this screen starts from: what was chosen comes on top of what the cart holds, so 1
 * chosen with 2 in the cart starts at 3.
 */
const quantityOf = ({ qtyDesired = 0, qtyInCart = 0 }: PreviousOrderItem) => qtyDesired + qtyInCart;

/** A cart that is a lot for one rider: the customer sees how much, and takes out what can wait. */
export function InstantBuyAgainReviewScreen(props: InstantBuyAgainReviewScreenProps) {
  const { navigator, currentVolumetrics, cartLimit, bulkyCartLimit, reviewText, trackingParams } = props;
  const { orderAgainItems, cartItems } = props;
  const items = [...orderAgainItems, ...cartItems];
  // Filled once, on the first render. A quantity belongs to its item by position alone, so the
  // chosen items must stay ahead of the cart's, in an unchanged order, while the screen is open.
  const [quantities, setQuantities] = useState<readonly number[]>(() => items.map(quantityOf));
  const { isSending, update } = useBulkUpdate(navigator);
  // The screen beneath counts on top of the cart as it was.
  useNoWayBack(isSending);

  const wanted = items.map((item, index) => ({ item, qty: quantities[index] ?? 0 }));
  // The load handed over already counts the starting quantities, so only the difference from them
  // is added. With 11 litres at the start and a one-litre milk lowered from 2 to 1, more is -1 and
  // the load becomes 10. Products of the cart that aren't listed here stay counted in it.
  const load = withItems(
    currentVolumetrics,
    wanted.map(({ item, qty }) => ({ item, more: qty - quantityOf(item) })),
  );
  const bo = exceeds(load, bulkyCartLimit);
  const isTooMuch = exceeds(load, cartLimit);
  // For events only what goes beyond the cart counts: bread at 2 with none in the cart gives 2,
  // while milk lowered from 2 to 1 gives -1 and drops out. The request still carries both.
  const added = wanted
    .map(({ item, qty }) => ({ item, qty: qty - (item.qtyInCart ?? 0) }))
    .filter(({ qty }) => qty > 0);

  const updateCart = () => {
    const { oid, vd, wd } = trackingParams;
    // Summed unrounded and brought to two decimals in the event, so that fractions such as 3.1
    // don't leave a long tail.
    const amount = added.reduce((sum, { item, qty }) => sum + qty * amountOf(item.offerPrice), 0);
    const event = {
      oid,
      total_qty: added.reduce((sum, { qty }) => sum + qty, 0),
      atc_amt: Math.round(amount * 100) / 100,
    };
    // bo follows the quantities as they are when the button is pressed; vd and wd are passed on as
    // the screen before worked them out.
    const onSuccess = () => AnalyticsZAT.track("buy_again_update_cart", { ...event, bo, vd, wd });
    update({ wanted, added, event, onSuccess });
  };
  // first is where this list begins in the joined one. With 2 chosen items, the first tile of the
  // cart's list has index 0 but reads and sets quantity 2; without the offset it would change a
  // chosen product.
  const list = (title: string, shown: readonly PreviousOrderItem[], first: number) =>
    shown.length > 0 ? (
      <View>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t(title)}
        </Text>
        {shown.map((item, index) => (
          <InstantBuyAgainProduct
            key={first + index}
            horizontal
            // Here the whole number in the cart is chosen.
            product={{ ...item, qtyInCart: 0, qtyDesired: quantities[first + index] }}
            onSelectQuantity={(_sku, quantity) =>
              setQuantities((latest) => latest.map((one, at) => (at === first + index ? quantity : one)))
            }
          />
        ))}
      </View>
    ) : null;

  return (
    <View style={styles.screen}>
      <InstantModalHeader
        isPushed
        title={reviewText?.title}
        onClose={() => isSending || void navigator.pop()}
      />
      <ScrollView style={styles.list}>
        <VolumetricStatusBar load={load} limit={cartLimit} isBulky={bo} isTooMuch={isTooMuch} />
        <CapacityNotice texts={reviewText} isBulky={bo} isTooMuch={isTooMuch} />
        {list("instant_buy_again_chosen", orderAgainItems, 0)}
        {list("instant_buy_again_in_cart", cartItems, orderAgainItems.length)}
      </ScrollView>
      <BulkButton
        title={I18n.t("instant_update_cart").toUpperCase()}
        isLoading={isSending}
        onPress={updateCart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeight", backgroundColor: "$whiteColor" },
  list: { flex: 1 },
  title: { marginTop: 12, marginHorizontal: "$edgeSpacing", fontSize: 16, fontWeight: "bold" },
});
