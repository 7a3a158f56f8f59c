/*
 * Lets a customer choose how to pay for an existing order and submits that choice.
 * `useHTPaymentReview` loads the order and holds the choice: `HTPaymentMethod` reports into it
 * through `payment.ofList`, and the footer's button reads `canPay` and calls `prepare` from it.
 * Until there is an order, `AwaitedOrder` stands in place of the list and the footer.
 */
import { useEffect, useRef } from "react";
import { ScrollView } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { useOwner } from "../../../../src/account/useOwner";
import { I18n } from "../../../../src/i18n/I18n";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { closeModals } from "../../../../src/navigation/closeModals";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useBackKey } from "../../../../src/navigation/useBackKey";
import { PaymentCardActions } from "../../../../src/payment/PaymentCardActions";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { HTAccountHeader } from "../../account/HTAccountHeader";
import { HTBasketFooter } from "../../basket/HTBasketFooter";
import { HTBasketList } from "../../basket/HTBasketList";
import { HTPriceBreakdown } from "../../basket/HTPriceBreakdown";
import { HTOrderProductStatusCode } from "../../codes";
import { Veil } from "../../kit/Veil";
import { htNavigation } from "../../navigation/htNavigation";
import { AwaitedOrder } from "../../orders/AwaitedOrder";
import type { HTOrderData } from "../../orders/HTOrderData";
import { HTColors } from "../../theme/tokens";
import { HTPaymentMethod } from "../HTPaymentMethod";
import { ShortOfCredits } from "../ShortOfCredits";
import { useHTPaymentReview } from "./useHTPaymentReview";

export interface HTPaymentReviewProps extends ScreenProps {
  orderNr?: string;
}

/**
 * The filter looks at the status of the ordered product, before any swap, so a canceled product
 * takes its replacement out with it. Of A (canceled), B (replaced with C) and D, this leaves C and
 * D. A replacement without a `productCode` doesn't count, and the original stays.
 */
const whatComes = ({ products }: HTOrderData) =>
  present(products)
    .filter(({ statusCode }) => statusCode !== HTOrderProductStatusCode.CANCELED)
    .map((product) => (product.replacedWith?.productCode ? product.replacedWith : product));

/** An order has changed since it was paid: how the customer pays what it comes to now. */
export const HTPaymentReview: ScreenComponent = (props: HTPaymentReviewProps) => (
  <Review key={useOwner()?.id} {...props} />
);

/**
 * Mounted under the customer's id as its key: when another customer signs in, React builds it
 * anew, and the card, CVV and flags held by the hooks below don't carry over.
 */
function Review({ navigator, orderNr = "" }: HTPaymentReviewProps) {
  const dispatch = useAppDispatch();
  const content = useRef<ScrollView>(null);
  const { orderDetails, payment, isLoading, refetchData } = useHTPaymentReview(navigator, orderNr);
  // `void` makes the effect return nothing; React would otherwise take the result of `dispatch`
  // for a cleanup function.
  useEffect(() => void dispatch(PaymentCardActions.getPaymentCards()), [dispatch]);
  // The header and the back key share this, so both ways out end at home with the modals closed.
  const close = () => {
    htNavigation(navigator).goToHome();
    void closeModals();
  };
  useBackKey(close);

  // While an order is there and something loads, `Veil` is added after the content instead of
  // replacing it, so the lists stay mounted and keep their state. Without an order, `AwaitedOrder`
  // gets `isLoading` itself.
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <HTAccountHeader
        navigator={navigator}
        title={I18n.t("ht_payment_review_payment_review")}
        onClose={close}
      />
      <OfCustomer navigator={navigator}>
        {orderDetails ? (
          <>
            <ScrollView
              ref={content}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              style={styles.content}
            >
              <HTPaymentMethod navigator={navigator} {...payment.ofList} />
              {payment.isShort ? <ShortOfCredits /> : null}
              <HTBasketList
                products={whatComes(orderDetails)}
                currencyCode={orderDetails.currencyCode}
                headerTitle={I18n.t("ht_checkout_your_cart")}
                navigator={navigator}
                hideActions
              />
              <HTPriceBreakdown basket={orderDetails} navigator={navigator} noZarnOneBanner />
            </ScrollView>
            <HTBasketFooter
              basket={orderDetails}
              navigator={navigator}
              btnTitle={I18n.t("ht_payment_review_update_order")}
              action={payment.prepare}
              actionDisabled={!payment.canPay}
              isApplePay={payment.isApplePay}
              onApplePayToken={payment.onApplePayToken}
              scrollToBottom={() => content.current?.scrollToEnd({ animated: true })}
              addressReadOnly
              hideMOVBanner
              disableFarAwayBanner
            />
          </>
        ) : (
          <AwaitedOrder {...{ orderNr, navigator, isLoading }} loadAgain={refetchData} />
        )}
      </OfCustomer>
      {orderDetails && isLoading ? <Veil /> : null}
    </ScreenView>
  );
}

/**
 * `flex: 1` gives the list the height that is left, which keeps the footer in place below it while
 * the products scroll.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: HTColors.white },
  content: { flex: 1 },
});
