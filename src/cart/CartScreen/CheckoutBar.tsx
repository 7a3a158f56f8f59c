/*
 * Shows the item count, the total and the checkout button for a filled cart. A press marks the
 * button as loading and calls onCheckout; the mark goes once no addresses are being loaded.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { useTotalAnnouncement } from "../../ordering/useTotalAnnouncement";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { isCartFilled } from "../cart";
import { styles } from "./styles";

/** Instead of the cart there is something else to see. */
const withoutCart: readonly ScreenState[] = [ScreenState.LOADING, ScreenState.ERROR, ScreenState.RESOLUTION];

/** The amount and the way to pay it, always in reach. */
export function CheckoutBar({ onCheckout }: { onCheckout: () => void }) {
  const count = useAppSelector(({ cart }) => cart.count) ?? 0;
  const total = useAppSelector(({ cart }) => cart.invoice?.total);
  // Goods can stay in the store while the screen shows a loader, an error or a question, so a
  // filled cart alone is not enough.
  const isShown = useAppSelector(({ cart }) => isCartFilled(cart) && !withoutCart.includes(cart.screenState));
  const isAddressAwaited = useAppSelector(({ address }) => address.screenState === ScreenState.LOADING);
  const [isPressed, setPressed] = useState(false);
  // Stands before the early return because hooks must run on every render; a hidden bar passes
  // undefined.
  useTotalAnnouncement(isShown ? total : undefined);
  // Set during rendering, which React allows under a condition that then turns false. If the press
  // started no address load, the mark is gone at once.
  if (isPressed && !isAddressAwaited) setPressed(false);
  const press = () => {
    setPressed(true);
    onCheckout();
  };
  if (!isShown) return null;
  return (
    <View style={styles.checkoutBar}>
      <View>
        <Text style={styles.checkoutCount}>{I18n.t("item", { count })}</Text>
        <Price price={total} style={styles.checkoutTotal} />
      </View>
      <PrimaryButton
        title={I18n.t("checkout")}
        onPress={press}
        isLoading={isPressed}
        style={styles.checkoutButton}
      />
    </View>
  );
}
