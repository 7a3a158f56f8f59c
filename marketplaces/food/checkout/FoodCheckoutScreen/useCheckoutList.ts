/*
 * Gives the checkout functions that scroll the page's list, so that parts can move it without
 * holding a reference to it. The list has to take both returned values: `ref` to be scrolled, and
 * `onScroll` to keep the offset known.
 */
import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { CompoundFlatListHandle } from "../../../../src/kit/CompoundFlatList";
import type { FoodCheckout } from "../FoodCheckout";
import { Coupon } from "./Coupon";
import { PaymentPart } from "./PaymentPart";
import { parts } from "./parts";

/** Lets the parts of the page move it. */
export function useCheckoutList(checkout: FoodCheckout) {
  const ref = useRef<CompoundFlatListHandle>(null);
  // A ref and not state, so that scrolling doesn't render the page again.
  const offset = useRef(0);
  useEffect(() => {
    checkout.scrollBackInPosition = (height) => {
      // At the top there is nothing to go back over. Further down, an offset of 300 and a height
      // of 80 lead to 220 at once, without animation.
      if (offset.current <= 0) return;
      ref.current?.flatListRef?.scrollToPosition(0, offset.current - height, false);
    };
    // The index follows the order in `parts`, where `PaymentPart` is at 8 and `Coupon` at 6 now.
    // This holds as long as the list has one row for each part, in that order.
    checkout.showPayment = () =>
      ref.current?.flatListRef?.scrollToIndex({ index: parts.indexOf(PaymentPart), animated: true });
    checkout.showCoupon = () =>
      ref.current?.flatListRef?.scrollToIndex({ index: parts.indexOf(Coupon), viewPosition: 0.5 });
  }, [checkout]);
  return {
    ref,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
}
