/*
 * Shows one of three buttons: a test checkout on staging, Apple Pay, or the ordinary order button.
 * The latter two share the same conditions and both end in the function from usePlaceOrder, which
 * Apple Pay calls with what it was given and the ordinary button calls with nothing. A dailyOrder
 * in the store marks an order under way and disables them both until it is gone. The test button
 * keeps its own loading state and calls the service directly.
 */
import { useState } from "react";
import config from "../../../../../src/api/altConfig";
import { getDefaultApiError } from "../../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../../src/api/showGenericError";
import { useIsChanging } from "../../../../../src/basket/useIsChanging";
import { CartService, cartBasket } from "../../../../../src/cart/CartService";
import { sumOf } from "../../../../../src/cart/sumOf";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Validation } from "../../../../../src/kit/Validation";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useTotalAnnouncement } from "../../../../../src/ordering/useTotalAnnouncement";
import { WhenOnline } from "../../../../../src/ordering/WhenOnline";
import { ApplePay } from "../../../../../src/payment/ApplePay";
import { PaymentMethods } from "../../../../../src/payment/PaymentMethods";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { DailyExperiences } from "../../../../../src/store/DailyExperiences";
import { ScreenState } from "../../../../../src/store/states";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { present } from "../../../../../src/utils/present";
import { DailyPaymentsUtil } from "../../../checkout/DailyPaymentsUtil";
import { isAutoCheckout } from "../../../isAutoCheckout";
import { hasAddress } from "../hasAddress";
import { usePlaceOrder } from "./usePlaceOrder";

interface Props {
  navigator: ScreenNavigator;
  /** The security code that was typed for the card. */
  cvv: string;
}

/** Orders what is in the cart, once, with the way to pay that was chosen. */
export function DailyCheckoutButton({ navigator, cvv }: Props) {
  const cart = useAppSelector((state) => state.cart);
  const { dailySelectedPaymentMethod: method, dailyPaymentCard: card, dailyOrder, invoice } = cart;
  const place = usePlaceOrder(navigator, cvv);
  // Nobody knows yet what would be ordered, and what for.
  const isChanging = useIsChanging(cartBasket);
  useTotalAnnouncement(invoice?.total);
  // This return must stay below the hooks, which have to run in the same order on each render. If
  // one of the three conditions fails, the cart goes on to the regular buttons, where an
  // experience other than MANUAL_CHECKOUT leaves them disabled.
  if (Marketplace.isDaily() && isAutoCheckout(cart.dailyExperience) && config.env === "staging") {
    return <TestCheckoutButton />;
  }

  const isBusy = isChanging || dailyOrder !== undefined;
  // Everything an order needs must be known. A missing slot group counts like an empty one, with 0
  // keys, and disables the button. The sum is compared with undefined, so a known sum of 0 does
  // not block the order.
  const isDisabled =
    cart.screenState !== ScreenState.SUCCESS ||
    cart.dailyExperience !== DailyExperiences.MANUAL_CHECKOUT ||
    !method ||
    Object.keys(cart.dailyDeliverySlotGroup ?? {}).length === 0 ||
    !hasAddress(cart) ||
    sumOf(invoice) === undefined ||
    isBusy;
  // Apple Pay with a current subscription is excluded here and uses the ordinary button, which
  // passes no token.
  const isPaidByPhone =
    method === PaymentMethods.APPLE_PAY &&
    !DailyPaymentsUtil.isCurrentlySubscribedToApplePay(method, present(cart.dailyValidPaymentMethods));
  // The total is named separately so that the object has that key even without an invoice.
  if (isPaidByPhone) {
    return (
      <WhenOnline style={styles.grow}>
        <ApplePay
          invoice={{ ...invoice, total: invoice?.total }}
          onPay={place}
          disabled={isDisabled}
          height={39}
          style={styles.grow}
        />
      </WhenOnline>
    );
  }
  // Counts only for a card that asks for its code, checked against the card's type. It stays out
  // of isDisabled because the Apple Pay button needs no code.
  const isCvvMissing =
    method === PaymentMethods.CC &&
    Boolean(card?.isCvvRequired) &&
    Validation.getCVVErrorFromType(cvv, card?.ccType) !== undefined;
  // The press is wrapped because place takes an optional token, and a bare handler would hand it
  // the press event. While busy, the button is disabled but not dimmed, so the loader stays clear.
  return (
    <WhenOnline style={styles.grow}>
      <PrimaryButton
        title={I18n.t("daily_place_order")}
        disabled={isDisabled || isCvvMissing}
        isLoading={isBusy}
        onPress={() => place()}
        style={[styles.grow, (isDisabled || isCvvMissing) && !isBusy && styles.disabled]}
        textStyle={styles.text}
      />
    </WhenOnline>
  );
}

/** Has the staging server place the order that it would otherwise place by itself. */
function TestCheckoutButton() {
  const [isLoadingTestCheckout, setLoadingTestCheckout] = useState(false);
  // Failures are caught and shown, so the line that ends the loading state runs after either
  // outcome and the button can be pressed again.
  const checkOut = async () => {
    setLoadingTestCheckout(true);
    try {
      await CartService.dailyCheckout();
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
    setLoadingTestCheckout(false);
  };
  return (
    <Button
      title={I18n.t("checkout").toUpperCase()}
      isLoading={isLoadingTestCheckout}
      onPress={() => void checkOut()}
    />
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  disabled: { opacity: 0.3 },
  text: { fontWeight: "bold" },
});
