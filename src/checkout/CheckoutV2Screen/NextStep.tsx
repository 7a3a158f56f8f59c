/*
 * Decides which single button the checkout offers next and what its press does. A phone that still
 * has to be verified comes first, then the session's own verification, and only then a way to
 * order. Ordering itself splits by the active payment method: Apple Pay brings its own button,
 * Valu asks for a tenure before the order goes out, and the others order at once.
 */
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useTotalAnnouncement } from "../../ordering/useTotalAnnouncement";
import { WhenOnline } from "../../ordering/WhenOnline";
import { ApplePay } from "../../payment/ApplePay";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { useAppSelector } from "../../store/AppHooks";
import { PlaceOrderButton } from "./PlaceOrderButton";
import { canPlaceOrder, selectionOf } from "./selection";
import type { Checkout } from "./useCheckout";

interface Props {
  checkout: Checkout;
  navigator: ScreenNavigator;
}

/** The customer is known first; then the order can go out. */
export function NextStep({ checkout, navigator }: Props) {
  const { session, address, cvv, settleDoubt, placeOrder, reload, confirmPhone } = checkout;
  // Without a session the tenure screen would get 0, while the announcement and Apple Pay get the
  // amount as it is, undefined included.
  const total = session?.orderPaymentAmount ?? 0;

  // The order of the cases counts: where both the phone and the session ask for verification, the
  // phone's button shows until the address is verified, and then the other one.
  const step =
    address.requiresPhoneVerification && !address.isPhoneVerified
      ? "checkout_verify_button"
      : session?.shouldVerify
        ? "checkout_verify_email_button"
        : "place_order_button";
  const hasEmail = useAppSelector(({ customer }) => Boolean(customer.email));
  // Without an address the code goes to the customer's phone.
  const isByPhone = step === "checkout_verify_email_button" && !hasEmail;
  // Only the label follows isByPhone. The branches below go by step, which stays the same.
  const title = I18n.t(isByPhone ? "checkout_verify_button" : step);
  // A hook has to run on each render, so it stands before the early returns.
  useTotalAnnouncement(session?.orderPaymentAmount, title);

  if (step === "checkout_verify_button") {
    const onPress = () =>
      void navigator.showModal({
        screen: "zarn.PhoneVerificationScreen",
        passProps: {
          shippingAddress: address,
          location: "precheckout",
          dismissOnVerify: true,
          onVerify: confirmPhone,
        },
      });
    return <PrimaryButton title={title} onPress={onPress} />;
  }
  if (step === "checkout_verify_email_button") {
    const onPress = () =>
      void navigator.showModal({
        screen: "zarn.EmailVerificationScreen",
        passProps: { onVerify: () => void reload() },
      });
    return <PrimaryButton title={title} onPress={onPress} />;
  }

  const { method } = selectionOf(session);
  if (method?.code === PaymentMethods.APPLE_PAY) {
    return (
      <WhenOnline>
        <ApplePay
          height={48}
          invoice={{ subtotal: session?.subtotal, total: session?.orderPaymentAmount }}
          isReady={() => !settleDoubt()}
          onPay={(applePayToken) => void placeOrder({ applePayToken })}
        />
      </WhenOnline>
    );
  }
  const chooseTenure = () => {
    // A truthy answer stops the press here, before the customer picks a tenure for an order that
    // can't go out yet. Apple Pay's isReady asks the same question.
    if (settleDoubt()) return;
    void navigator.showModal({
      screen: "zarn.ValuTenuresScreen",
      passProps: {
        phone: address.phone,
        invoice: { total },
        onSelect: async (tenorMonth: number) => {
          // The order waits until the modals are gone, so that what it shows next doesn't meet one
          // still closing. A dismissal that fails is swallowed, because it must not keep the order
          // back.
          await platform.navigation
            .dismissAllModals({ animations: { dismissModal: { enabled: false } } })
            .catch(() => undefined);
          void placeOrder({ tenorMonth });
        },
      },
    });
  };
  return (
    <WhenOnline>
      <PlaceOrderButton
        isEnabled={canPlaceOrder(session, cvv)}
        onPress={() => (method?.code === PaymentMethods.VALU ? chooseTenure() : void placeOrder())}
      />
    </WhenOnline>
  );
}
