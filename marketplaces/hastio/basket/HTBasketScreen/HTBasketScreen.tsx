/*
 * Shows a store's basket with everything that changes it, and leads on to the checkout.
 * `useHTBasket` holds the state and makes the changes; the screen hands its functions to the list,
 * the suggestions, the coupon field and the footer, and draws what comes back. Before the basket
 * itself come three other views, in this order: loading, an error without a basket, and an empty
 * basket. The basket is loaded again whenever the screen appears, since it may have changed
 * elsewhere in the meantime.
 */
import { useEffect, useRef } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTLoader } from "../../kit/HTLoader";
import { htNavigation } from "../../navigation/htNavigation";
import { HTColors } from "../../theme/tokens";
import { HTBasketFooter } from "../HTBasketFooter";
import { HTBasketList } from "../HTBasketList";
import { HTCouponWidget } from "../HTCouponWidget";
import { HTPriceBreakdown } from "../HTPriceBreakdown";
import { HTReturnPolicy } from "../HTReturnPolicy";
import { HTZarnOneMovWidget } from "../HTZarnOneMov";
import { showCheckoutWarning, warningOf } from "../showCheckoutWarning";
import { useHTBasket } from "../useHTBasket";
import { EmptyBasket } from "./EmptyBasket";
import { Suggestions } from "./Suggestions";

export interface HTBasketScreenProps extends ScreenProps {
  storeCode: string;
  /**
   * Only the top bar's title uses it, through `options`; the component itself works with the code.
   */
  storeName?: string;
}

/** The basket of one store, as it is now, and the way to its checkout. */
export const HTBasketScreen: ScreenComponent = ({ storeCode, navigator }: HTBasketScreenProps) => {
  const content = useRef<ScrollView>(null);
  const htBasket = useHTBasket({ storeCode, navigator });
  const { basket, isLoading, screenState, message, fetchBasket, followAddress, editCoupon } = htBasket;
  // Neither call waits for the other. The functions are dependencies, so a new one from the hook
  // means a new subscription, and the old one has to be removed or each appearance would load more
  // than once.
  useEffect(() => {
    const subscription = navigator.onAppear(() => {
      void fetchBasket();
      void followAddress();
    });
    return () => subscription.remove();
  }, [navigator, fetchBasket, followAddress]);

  // Comes first, so while the state is LOADING the loader covers even a basket that is already
  // there.
  if (screenState === ScreenState.LOADING) return <HTLoader />;
  // An error takes the whole screen only when there is no basket. If a later load fails, the
  // basket that is still held stays in view.
  if (!basket && screenState === ScreenState.ERROR) {
    return (
      <FeedbackView
        state={ScreenState.ERROR}
        errorView={{ message, buttonAction: () => void fetchBasket() }}
      />
    );
  }
  // Covers no basket, one without `products` and one with an empty list. Below this point `basket`
  // is there and has at least one line.
  if (!basket?.products?.length)
    return <EmptyBasket onPress={() => htNavigation(navigator).goToStore(storeCode)} />;

  const { couponInfo = {}, membershipInfo, currencyCode, minOrderInfo } = basket;
  const warning = warningOf(basket);
  // A warning takes the place of the checkout: the customer sees it and stays here. `fetchBasket`
  // goes along so that the basket can be loaded again from there.
  const checkOut = () => {
    if (warning) showCheckoutWarning(navigator, warning, { storeCode, fetchBasket });
    else htNavigation(navigator).goToCheckout(storeCode);
  };
  // The footer stands outside the `ScrollView` and so remains in view. `HTPriceBreakdown` has to
  // stay last inside it, because the footer's link simply scrolls to the end. The coupon is
  // removed by sending an empty code through the same `editCoupon`.
  return (
    <View style={styles.screen}>
      <ScrollView ref={content} style={styles.content}>
        <HTBasketList
          products={basket.products}
          currencyCode={currencyCode}
          isLoading={isLoading}
          storeCode={storeCode}
          headerTitle={I18n.t("ht_basket_items")}
          navigator={navigator}
          incrementItemQty={htBasket.incrementItemQty}
          decrementItemQty={htBasket.decrementItemQty}
        />
        <Suggestions storeCode={storeCode} navigator={navigator} htBasket={htBasket} />
        <HTCouponWidget
          couponInfo={couponInfo}
          isLoading={isLoading}
          applyCoupon={(code) => void editCoupon(code)}
          removeCoupon={() => void editCoupon("")}
        />
        <HTReturnPolicy />
        {membershipInfo ? (
          <HTZarnOneMovWidget membershipInfo={membershipInfo} currencyCode={currencyCode} />
        ) : null}
        <HTPriceBreakdown basket={basket} navigator={navigator} />
      </ScrollView>
      <HTBasketFooter
        basket={basket}
        navigator={navigator}
        btnTitle={I18n.t("ht_basket_checkout")}
        action={checkOut}
        actionDisabled={minOrderInfo?.isMovExceeded === false}
        scrollToBottom={() => content.current?.scrollToEnd({ animated: true })}
        editCartAddress={htBasket.editCartAddress}
      />
    </View>
  );
};
// The title is a component found by its registered name, so that name has to match the
// registration. With `drawBehind` false the content starts below the bar.
HTBasketScreen.options = ({ storeName }) => ({
  topBar: { drawBehind: false, title: { component: { name: "zarn.HTHeader", passProps: { storeName } } } },
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HTColors.white },
  content: { flex: 1 },
});
