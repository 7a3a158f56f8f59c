/*
 * Decides from the cart whether an order can be placed, and shows the answer as the title and
 * state of the footer button. A chosen method pays for the cart, and so do credits that cover all
 * of it. The title is also announced, unless the screen has its own loader. Placing the order, or
 * looking for one that is still open, is left to `onPress`.
 */
import { useIsChanging } from "../../../../src/basket/useIsChanging";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { useAnnouncement } from "../../../../src/kit/useAnnouncement";
import { WhenOnline } from "../../../../src/ordering/WhenOnline";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { amountOf } from "../../../../src/utils/amountOf";
import { toAmount } from "../../../../src/utils/toAmount";
import type { GroceryCartData } from "../../GroceryCartData";
import { groceryBasket } from "../../GroceryCartService";
import { isAutoCheckout } from "../../isAutoCheckout";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import { hasMethod } from "../paidBy";

interface Props {
  zarnCreditsBalance: number;
  /** Nobody knows yet what became of the order. */
  isOpen: boolean;
  /** The screen has a loader already. */
  isVeiled: boolean;
  onPress: () => void;
}

/** Whether credits leave nothing to pay. Of a cart without a total nobody knows. */
function doesZarnCreditsCoverOrderTotal({ paymentDetails, orderTotal }: GroceryCartData, balance: number) {
  // The amount still due wins over the balance when the server gives one: with 8 due, credits
  // don't cover the cart, however large the balance. Only without it is the total compared: 1,200
  // against a balance of 1,250.50 is covered. With neither known the answer is no.
  const due = toAmount(paymentDetails?.orderPaymentAmount);
  const total = toAmount(orderTotal);
  return due === undefined ? total !== undefined && total <= balance : due <= 0;
}

/**
 * Credits count only if the customer has switched them on.
 */
function isPaid(cart: GroceryCartData, balance: number): boolean {
  const payment = cart.paymentDetails ?? {};
  return hasMethod(payment) || (payment.useCredits === true && doesZarnCreditsCoverOrderTotal(cart, balance));
}

/** Places the order, or says what is missing. */
export function CheckoutButton({ zarnCreditsBalance, isOpen, isVeiled, onPress }: Props) {
  const cart = useAppSelector(({ groceryCart }) => groceryCart.cartData);
  // Nobody knows yet what would be ordered, what for, and where it would go.
  const isChanging = useIsChanging(groceryBasket);
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const isAuto = isAutoCheckout(cart.checkoutMode);
  const canOrder = !isAuto && isPaid(cart, zarnCreditsBalance);
  const amount = amountOf(cart.paymentDetails?.orderPaymentAmount);

  // The order of the checks matters. An open order comes first, because the button then looks for
  // that one whatever the cart holds; automatic ordering comes before payment, so such a customer
  // isn't told to choose a method. Without an amount, or with one of 0, the title names no price.
  const titleOf = () => {
    if (isOpen) return I18n.t("grocery_order_look_again");
    if (isAuto) return I18n.t("grocery_no_need_check_out");
    if (!canOrder) return I18n.t("grocery_checkout_button_no_payment_method");
    if (!amount) return I18n.t("grocery_checkout_button_enabled");
    const orderPriceFormatted = getFormattedPrice(amount, currencyName);
    return I18n.t("grocery_checkout_button_enabled_with_amount", { orderPriceFormatted });
  };
  const title = titleOf();
  // It has the amount.
  useAnnouncement(isVeiled ? undefined : title);
  // An open order keeps the button enabled even with an empty cart. A press during a change or
  // under the loader is dropped, not kept for later.
  return (
    <ScreenFooter>
      <WhenOnline>
        <GroceryButton
          title={title}
          disabled={!isOpen && (!canOrder || cart.items.length === 0)}
          isLoading={isChanging && !isVeiled}
          onPress={() => !isChanging && !isVeiled && onPress()}
        />
      </WhenOnline>
    </ScreenFooter>
  );
}
