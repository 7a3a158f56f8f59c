/*
 * Counts down to the moment at which the delivery slot expires, drawn as digits in circles with
 * two dots between them. SlotTimer gets the expiry and the cart's screen state, and hands down the
 * onExpire that the visible Timer calls at the end. When SlotTimer asks for a refresh, the cart is
 * loaded anew, and a new expiry then arrives through the props.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CartActions } from "../../../../../src/cart/CartActions";
import { Timer } from "../../../../../src/kit/Timer";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { SlotTimer } from "../../../SlotTimer";

interface Props {
  /** Until then the shop waits with its own order. Another time needs another timer: it is the `key`, too. */
  deliverySlotExpires?: string;
  /** Says what is counted. */
  renderText?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What is left before the shop orders for the customer. */
export function DailyTimer({ deliverySlotExpires, renderText, style }: Props) {
  const dispatch = useAppDispatch();
  // Passed on so that SlotTimer can take the state of the cart's loading into account.
  const state = useAppSelector(({ cart }) => cart.screenState);
  return (
    <SlotTimer
      expires={deliverySlotExpires}
      state={state}
      onRefresh={() => dispatch(CartActions.getCartData())}
    >
      {(onExpire) => (
        <View style={[styles.row, style]}>
          {renderText?.()}
          <Timer
            expiry={deliverySlotExpires}
            digitsOnly
            convertDaysToHours
            renderCustomSeparator={() => <Dots />}
            onExpire={onExpire}
            digitsWrapperStyle={styles.circle}
            digitsStyle={styles.digits}
          />
        </View>
      )}
    </SlotTimer>
  );
}

/**
 * Two stacked dots take the place of a colon between the digits.
 */
const Dots = () => (
  <View style={styles.dots}>
    <View style={styles.dot} />
    <View style={styles.dot} />
  </View>
);

/**
 * The circle has half its height as radius, 15 of 30. Its width is only a minimum, so longer
 * digits stretch it into a pill instead of being cut.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  circle: {
    minWidth: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
    backgroundColor: "$lightGreenColor",
  },
  digits: { fontSize: 13 },
  dots: { gap: 4, marginHorizontal: 4 },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: "$grayColor" },
});
