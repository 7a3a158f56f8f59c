/*
 * Draws the checkout of one store's basket from the state that useHTCheckout returns, and passes
 * the customer's presses back to it. The early returns go in order: a missing price or a failed
 * first load, then the loader, then the empty basket, so the content below them can count on
 * products and a known price. The tip goes to the server through htBasket. The payment choice is
 * only applied to a priced copy of the basket, which the breakdown and the footer share so that
 * both show the same sum.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { useIsOnline } from "../../../../src/device/useIsOnline";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { LostOrder } from "../../../../src/ordering/LostOrder";
import { ScreenState } from "../../../../src/store/states";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { isAmount } from "../../../../src/utils/isAmount";
import { HTBasketFooter } from "../../basket/HTBasketFooter";
import { HTBasketList } from "../../basket/HTBasketList";
import { EmptyBasket } from "../../basket/HTBasketScreen/EmptyBasket";
import { HTPriceBreakdown } from "../../basket/HTPriceBreakdown";
import { HTLoader } from "../../kit/HTLoader";
import { Veil } from "../../kit/Veil";
import { htNavigation } from "../../navigation/htNavigation";
import { HTPaymentMethod } from "../../payment/HTPaymentMethod";
import { ShortOfCredits } from "../../payment/ShortOfCredits";
import { HTColors } from "../../theme/tokens";
import { pricedFor } from "../amountDue";
import { HTTipYourDeliveryAgent } from "../HTTipYourDeliveryAgent";
import { useHTCheckout } from "../useHTCheckout";

export interface HTCheckoutScreenProps extends ScreenProps {
  storeCode: string;
}

/** The last look at a basket: how it is paid, what the rider gets, and the button that orders. */
export const HTCheckoutScreen: ScreenComponent = ({ navigator, storeCode }: HTCheckoutScreenProps) => {
  // Lets the footer scroll the content to its end. The optional call does nothing while no
  // ScrollView is mounted.
  const content = useRef<ScrollView>(null);
  const isOnline = useIsOnline();
  const { htBasket, payment, stage, handleCTAButonAction } = useHTCheckout(navigator, storeCode);
  const { basket, screenState, message, fetchBasket } = htBasket;

  // Nobody orders for a price that isn't known.
  const isPriceMissing = Boolean(basket?.products?.length) && !isAmount(basket?.orderPaymentAmount);
  // A basket that is already here stays on the screen when a refresh fails, as long as its price
  // is known. Only without a basket does the error take the whole screen.
  if (isPriceMissing || (!basket && screenState === ScreenState.ERROR)) {
    return (
      <FeedbackView
        state={ScreenState.ERROR}
        errorView={{ message, buttonAction: () => void fetchBasket() }}
      />
    );
  }
  // "placed" comes before the check for products, so a basket that the order has emptied shows the
  // loader until the tracking opens, and not EmptyBasket.
  if (stage === "placed" || (!basket && screenState === ScreenState.LOADING)) return <HTLoader />;
  // Used in two places: alone where the basket has no products, and otherwise as the last child,
  // drawn after the content and the veil.
  const lostOrder =
    stage === "lost" ? (
      <View style={[fill, styles.screen]}>
        <LostOrder onGoToCart={() => void navigator.pop()} />
      </View>
    ) : null;
  // An order that is still being looked for takes precedence over the empty basket, which would
  // read as if nothing had been ordered.
  if (!basket?.products?.length)
    return lostOrder ?? <EmptyBasket onPress={() => htNavigation(navigator).goToStore(storeCode)} />;

  // Credits count only if they cover everything. With 12 due they give a wallet amount of -12 and
  // 0 to pay. If they fall short the basket keeps 0 from the wallet and 12 to pay.
  const priced = pricedFor(basket, payment.isByCredits && !payment.isShort);
  return (
    <View style={styles.screen}>
      <ScrollView ref={content} keyboardShouldPersistTaps="handled" style={styles.content}>
        <HTPaymentMethod navigator={navigator} {...payment.ofList} />
        {payment.isShort ? <ShortOfCredits /> : null}
        <HTTipYourDeliveryAgent
          navigator={navigator}
          basket={basket}
          currentTip={amountOf(basket.orderRiderTip)}
          updateTip={(tip) => void htBasket.editRiderTip(tip)}
        />
        <HTBasketList
          products={basket.products}
          currencyCode={basket.currencyCode}
          headerTitle={I18n.t("ht_checkout_your_cart")}
          navigator={navigator}
          hideActions
        />
        <HTPriceBreakdown basket={priced} navigator={navigator} />
      </ScrollView>
      <HTBasketFooter
        basket={priced}
        navigator={navigator}
        btnTitle={I18n.t(isOnline ? "ht_checkout_place_order" : "order_offline")}
        action={() => void handleCTAButonAction()}
        actionDisabled={!payment.canPay || !isOnline}
        isApplePay={payment.isApplePay}
        onApplePayToken={payment.onApplePayToken}
        scrollToBottom={() => content.current?.scrollToEnd({ animated: true })}
        editCartAddress={htBasket.editCartAddress}
        hideMOVBanner
      />
      {stage === "busy" ? <Veil /> : null}
      {lostOrder}
    </View>
  );
};
HTCheckoutScreen.options = () => ({
  topBar: { drawBehind: false, title: { text: I18n.t("ht_basket_checkout") } },
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HTColors.white },
  content: { flex: 1 },
});
