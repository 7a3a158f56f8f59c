/*
 * Counts down to the end of the cart's delivery time. SlotTimer gets the expiry, the cart's state
 * and a way to fetch the cart again, and hands back the `onExpire` that the Timer calls when it
 * runs out. A new expiry remounts the Timer through its key, so no count carries over from the
 * earlier time.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Timer } from "../../../src/kit/Timer";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { GroceryCartActions } from "../GroceryCartActions";
import { SlotTimer } from "../SlotTimer";

/**
 * Both may be left out; the expiry is then passed on as undefined.
 */
interface Props {
  /** Until when the cart's time can be ordered for. */
  deliverySlotExpires?: string;
  /**
   * Comes after the timer's own style, so it wins where they differ.
   */
  style?: StyleProp<ViewStyle>;
}

/** What is left of the cart's delivery time. */
export function GroceryTimer({ deliverySlotExpires, style }: Props) {
  const dispatch = useAppDispatch();
  // The state of the whole cart, not of this timer.
  const state = useAppSelector(({ groceryCart }) => groceryCart.screenState);
  return (
    <SlotTimer
      expires={deliverySlotExpires}
      state={state}
      onRefresh={() => dispatch(GroceryCartActions.getCartData(true))}
    >
      {(onExpire) => (
        <View style={[styles.time, style]}>
          <Timer
            // Another time counts from its own end.
            key={deliverySlotExpires}
            expiry={deliverySlotExpires}
            disableDays
            disableSeconds
            onExpire={onExpire}
            digitsStyle={styles.digits}
          />
        </View>
      )}
    </SlotTimer>
  );
}

const styles = StyleSheet.create({
  time: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: "$whiteColor" },
  digits: { fontWeight: "bold" },
});
