/*
 * Joins the parts of the checkout and decides which of its faces is shown. `useOrderPreview`
 * supplies the checkout state, `usePlaceOrder` builds on it, and `useUnsettledOrder` needs both,
 * so the hooks are called in that order. While an earlier order is being sought, `LostOrder` takes
 * the place of everything else. Otherwise `FeedbackView` gets the screen state and is given the
 * error view, the resolution and the normal content to choose from.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView, type FeedbackViewProps } from "../../kit/FeedbackView";
import { VIPToast } from "../../membership/VIPToast";
import { closeModals } from "../../navigation/closeModals";
import type { ScreenComponent } from "../../navigation/screens";
import { LostOrder } from "../../ordering/LostOrder";
import { OrdersLink } from "../../ordering/OrdersLink";
import { WhenOnline } from "../../ordering/WhenOnline";
import { isPaymentStatus } from "../../payment/isPaymentStatus";
import { ScreenState } from "../../store/states";
import { CheckoutResolution } from "../CheckoutResolution";
import { ordersLink } from "../orderList";
import { styles } from "../styles";
import { useCheckoutReload } from "../useCheckoutReload";
import { CheckoutList } from "./CheckoutList";
import type { CheckoutScreenProps } from "./CheckoutScreenProps";
import { NextStep } from "./NextStep";
import { useOrderPreview } from "./useOrderPreview";
import { usePlaceOrder } from "./usePlaceOrder";
import { useUnsettledOrder } from "./useUnsettledOrder";

/** The first-generation checkout. */
export const CheckoutScreen: ScreenComponent = (props: CheckoutScreenProps) => {
  const { navigator } = props;
  const preview = useOrderPreview(props);
  const { checkout, selectedAddress, selectAddress } = preview;
  const { screenState, title, message, shouldGoToCart, resolution } = checkout;
  // Kept here rather than in the list, because both the list and `usePlaceOrder` depend on it.
  const [isCardApplied, setCardApplied] = useState(false);
  // The card's code is handed over only while the offer is applied. Otherwise it is undefined,
  // even if the checkout has an offer.
  const order = usePlaceOrder(props, preview, isCardApplied ? checkout.applyCard?.code : undefined);
  const { isSeeking, load, askAgain, pay, giveUp } = useUnsettledOrder(preview, order);
  useCheckoutReload(navigator, () => {
    // What is said of an order in place of the checkout stays.
    if (screenState === ScreenState.ERROR || screenState === ScreenState.RESOLUTION) return;
    // No wish is passed, because nothing was chosen: the preview is merely brought up to date.
    preview.orderPreview(undefined, { isReloading: true });
  });

  // Shared by the list and the resolution, so an address is changed in the same way from either.
  const changeAddress = () =>
    void navigator.showModal({
      screen: "zarn.AddressSelectScreen",
      passProps: {
        preSelectedAddressId: selectedAddress.id,
        trackingParams: { plx: "page_checkout" },
        // The address is selected only after `closeModals` has resolved, so the chooser is gone
        // before the checkout starts to react to the choice.
        onConfirmAddress: (id) => void closeModals().then(() => selectAddress(id)),
      },
    });

  // The order of the cases matters. An unpaid order also has `askAgain`, so it must be tested
  // first, or the customer would never be offered to pay it. A plain retry comes last, when no
  // order is open and the cart isn't asked for.
  const getErrorView = (): FeedbackViewProps["errorView"] => {
    const link = (text: string, onPress: () => void) => (
      <Button title={I18n.t(text)} onPress={onPress} style={styles.linkArea} textStyle={styles.link} />
    );
    if (askAgain && checkout.unpaidOrder) {
      return {
        title: I18n.t("unpaid_order_title"),
        message: I18n.t("unpaid_order", { number: checkout.unpaidOrder }),
        buttonText: I18n.t("unpaid_order_pay"),
        buttonAction: pay,
        renderChildren: () => (
          <>
            {link("payment_unconfirmed_check", askAgain)}
            {link("unpaid_order_give_up", giveUp)}
          </>
        ),
      };
    }
    // An order is open but there is nothing known to pay, so the main button asks about it again.
    // `load` is offered merely as a link, for who wants to pay in another way.
    if (askAgain) {
      return {
        title: I18n.t("order_unconfirmed_title"),
        message,
        buttonText: I18n.t("payment_unconfirmed_check"),
        buttonAction: askAgain,
        renderChildren: () => (
          <>
            <OrdersLink link={ordersLink} />
            {link("checkout_pay_otherwise", load)}
          </>
        ),
      };
    }
    if (shouldGoToCart)
      return { title, message, buttonText: I18n.t("go_to_cart"), buttonAction: order.goToCart };
    const retry = { buttonText: I18n.t("retry"), buttonAction: load };
    // A message can be a bare payment status instead of a sentence. Such a status is replaced by
    // translated words, and any other message is shown as it came.
    return isPaymentStatus(message)
      ? { title: I18n.t("payment_refused_title"), message: I18n.t("payment_refused"), ...retry }
      : { title, message, ...retry };
  };

  // This return has to stay below all the hooks, since React needs them called in the same order
  // at each render.
  if (isSeeking) return <LostOrder onGoToCart={order.goToCart} />;
  return (
    <>
      <FeedbackView
        state={screenState}
        errorView={getErrorView()}
        renderResolution={() => (
          <CheckoutResolution
            resolution={resolution}
            navigator={navigator}
            orderPreview={(overrides) => preview.orderPreview(overrides)}
            changeAddress={changeAddress}
          />
        )}
      >
        {() => (
          <View style={styles.screen}>
            <CheckoutList
              {...props}
              preview={preview}
              onChangeAddress={changeAddress}
              isCardApplied={isCardApplied}
              onApplyCard={() => setCardApplied(!isCardApplied)}
            />
            <View style={styles.actions}>
              <WhenOnline>
                <NextStep checkout={checkout} order={order} />
              </WhenOnline>
            </View>
          </View>
        )}
      </FeedbackView>
      <VIPToast />
    </>
  );
};
// A function, so the title is translated when the options are asked for and not when the module is
// loaded.
CheckoutScreen.options = () => ({ topBar: { title: { text: I18n.t("checkout") } } });
