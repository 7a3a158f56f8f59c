/*
 * Shows the server's message about automatic orders, in the server's colour, beside a timer that
 * runs on the end of the slot's order time. While no way to pay is chosen, the message is a
 * button: a press first has `InitUtil` ask for what is required of the customer, and then opens
 * the ways to pay. Choosing a card there loads the cart again, and the bar goes once the new cart
 * has no `errorState`.
 */
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { InitUtil } from "../../src/account/InitUtil";
import { NavigationUtil } from "../../src/analytics/NavigationUtil";
import { Text } from "../../src/kit/Text";
import { Touchable } from "../../src/kit/Touchable";
import { closeModals } from "../../src/navigation/closeModals";
import { oneAtATime } from "../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../src/store/AppHooks";
import { StyleSheet } from "../../src/theme/StyleSheet";
import { GroceryTimer } from "./cart/GroceryTimer";
import { orderEndOf } from "./cart/orderEndOf";
import { GroceryCartActions } from "./GroceryCartActions";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Changes nothing but the space below the bar.
   */
  isHomeScreen?: boolean;
  /**
   * Comes last in the list of styles, so the host can override even the server's colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** Says what keeps the shop from ordering by itself, such as a way to pay, and until when that can be mended. */
export function GroceryGmmReminder({ navigator, isHomeScreen, style }: Props) {
  const dispatch = useAppDispatch();
  const errorState = useAppSelector(({ groceryCart }) => groceryCart.cartData.errorState);
  const orderEnd = useAppSelector(({ groceryCart }) => orderEndOf(groceryCart.cartData.deliverySlot));
  // The code is empty while no method is chosen, and that counts as none.
  const hasPayment = useAppSelector(({ groceryCart }) =>
    Boolean(groceryCart.cartData.paymentDetails?.paymentMethodCode),
  );
  // An empty object means no trouble, just as null does. The return stands after the hooks, whose
  // number must not change between renderings.
  if (!errorState || Object.keys(errorState).length === 0) return null;

  // `true` is the `isReloading` of `getCartData`. The cart is fetched anew because only the server
  // says whether the trouble is over.
  const showPaymentMethods = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryPaymentMethodsScreen",
      passProps: { onSelectCardSuccess: () => void dispatch(GroceryCartActions.getCartData(true)) },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  /** The sheets that have asked for something on the way close after this, and would take the next one with them. */
  const goOn = (isReady?: true) =>
    isReady ? showPaymentMethods() : void closeModals().then(showPaymentMethods);
  // Hands over itself as well as `goOn`, which works because the name is read only at the press.
  // With true `goOn` opens the ways to pay at once; without it, the open sheets are closed first.
  const choosePayment = () => InitUtil.handleRequiredInfo(navigator, choosePayment, goOn);
  const text = (
    <Text allowFontScaling style={[styles.text, !hasPayment && styles.link]}>
      {errorState.headerMessage}
    </Text>
  );
  // With a method chosen the trouble is something else, which the sheet of payment methods
  // wouldn't mend, so the message is plain text, without the underline.
  return (
    <View
      style={[styles.row, { backgroundColor: errorState.headerColor }, isHomeScreen && styles.onHome, style]}
    >
      {hasPayment ? (
        <View style={styles.message}>{text}</View>
      ) : (
        <Touchable accessibilityLabel={undefined} onPress={choosePayment} style={styles.message}>
          {text}
        </Touchable>
      )}
      <GroceryTimer deliverySlotExpires={orderEnd} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  onHome: { marginBottom: () => (Platform.OS === "ios" ? 4 : 8) },
  message: { flexShrink: 1 },
  /** The server's grounds are made for white letters. */
  text: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: "$whiteColor" },
  link: { textDecorationLine: "underline" },
});
