/*
 * Draws the cart out of two sources: the store's groceryCart slice, and the coupon, loader and
 * load counter that useGroceryCart hands back. The hook loads the cart when the screen appears,
 * and the selectors here draw it again as the slice changes. FeedbackView gets the state, and its
 * content is the delivery row, the lines and the footer. They share one coupon object, so the
 * lines know when the coupon field is active and can make way for it.
 */
import { View } from "react-native";
import { useIsFilling } from "../../../../src/basket/useIsFilling";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { KeyboardAwareView } from "../../../../src/kit/KeyboardAwareView";
import { useIsCramped } from "../../../../src/kit/useIsCramped";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StillWhileCovered } from "../../../../src/navigation/StillWhileCovered";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryGmmReminder } from "../../GroceryGmmReminder";
import { CartCoupons } from "./CartCoupons";
import { CartFooter } from "./CartFooter";
import { CartLines } from "./CartLines";
import { DeliveryRow } from "./DeliveryRow";
import { EmptyCart } from "./EmptyCart";
import { useGroceryCart } from "./useGroceryCart";

/** The groceries that the customer is about to order, when they come and where. */
export const GroceryCartScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <StillWhileCovered navigator={navigator}>
    <Cart navigator={navigator} />
  </StillWhileCovered>
);

/**
 * Stands below StillWhileCovered instead of being part of the exported screen, so its hooks and
 * selectors run inside that wrapper.
 */
function Cart({ navigator }: { navigator: ScreenNavigator }) {
  // `round` goes up whenever a load calls back, with or without a cart.
  const { coupon, loadData, round } = useGroceryCart(navigator);
  const state = useAppSelector(({ groceryCart }) => groceryCart.screenState);
  const message = useAppSelector(({ groceryCart }) => groceryCart.message);
  // Selects the answer and not the items: going from 3 products to 2 leaves it false, so this
  // selector asks for no new drawing.
  const isEmpty = useAppSelector(({ groceryCart }) => groceryCart.cartData.items.length === 0);
  // While the basket is being filled, an empty cart is handed on as LOADING. ERROR is let through,
  // or the retry button would be hidden for as long as the filling lasts.
  const isFilling = useIsFilling(groceryBasket);
  // The first product may still be on its way.
  const isAwaited = isEmpty && isFilling && state !== ScreenState.ERROR;
  const isCramped = useIsCramped();
  // Made once and put in one of two places: among the lines on a cramped screen, else in the
  // footer. Both spots test `isCramped`, and they must stay opposites or the field would appear
  // twice or not at all. On a cramped screen the lines also get the coupon's error as news and
  // don't count as covered.
  const coupons = <CartCoupons navigator={navigator} coupon={coupon} />;
  return (
    <FeedbackView
      state={isAwaited ? ScreenState.LOADING : state}
      offsetHeader="statusbar"
      style={styles.screen}
      emptyView={{ isVisible: isEmpty, renderCustomView: () => <EmptyCart navigator={navigator} /> }}
      errorView={{
        message,
        buttonText: I18n.t("retry"),
        // A retry passes false, whereas a change in the delivery row passes true, as the hook does
        // when the store already has products.
        buttonAction: () => loadData({ isReloading: false }),
      }}
    >
      {() => (
        <KeyboardAwareView style={styles.content}>
          <View style={styles.top}>
            <GroceryGmmReminder navigator={navigator} />
            <DeliveryRow navigator={navigator} onSubmit={() => loadData({ isReloading: true })} />
          </View>
          <CartLines
            round={round}
            isCovered={coupon.entry.isActive && !isCramped}
            news={isCramped ? coupon.error : undefined}
          >
            {isCramped && coupons}
          </CartLines>
          <CartFooter navigator={navigator} coupon={coupon}>
            {isCramped ? null : coupons}
          </CartFooter>
        </KeyboardAwareView>
      )}
    </FeedbackView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  content: { flex: 1 },
  top: { paddingTop: "$statusBarHeight" },
});
