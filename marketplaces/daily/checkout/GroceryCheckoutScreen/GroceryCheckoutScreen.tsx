/*
 * Draws the grocery checkout from the cart in the store and from two hooks. One hook loads the
 * cart, the credits and the delivery times; the other takes an order through its stages and is
 * handed the first one's loadCart, so that it can refresh the cart when an order ends. Their waits
 * and the cart's own state are folded into one state, which drives both the feedback view and the
 * veil on the order button. The sheet with the times reports back to both hooks: what it loaded
 * goes to the first, the customer's choice to the second.
 */
import { ScrollView, View } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Text } from "../../../../src/kit/Text";
import { UIManager } from "../../../../src/kit/UIManager";
import { VIPToast } from "../../../../src/membership/VIPToast";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { LostOrder } from "../../../../src/ordering/LostOrder";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { CartMessage } from "../../cart/CartMessage";
import { isAutoCheckout } from "../../isAutoCheckout";
import { GroceryOrderSummary } from "../GroceryOrderSummary";
import { ItemStrip } from "../ItemStrip";
import { Section } from "../Section";
import { AutoCheckoutBox } from "./AutoCheckoutBox";
import { CheckoutButton } from "./CheckoutButton";
import { DeliveryInfo } from "./DeliveryInfo";
import { MembershipOffer } from "./MembershipOffer";
import { PaymentSection } from "./PaymentSection";
import { useCheckoutLoads } from "./useCheckoutLoads";
import { useGroceryOrder } from "./useGroceryOrder";

/** Everything about the order once more, and the press that places it. */
export const GroceryCheckoutScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const loads = useCheckoutLoads();
  const { loadCart, zarnCreditsBalance, earliestAutoCheckoutSlot } = loads;
  // The stage starts as "busy", so the checkout is covered until the question about an earlier
  // order is answered. In the stage "open" the same onPlaceOrder asks about that order again and
  // sends no new one.
  const { stage, onPlaceOrder, onTimeChosen } = useGroceryOrder(navigator, loadCart);
  const { screenState, message, cartData, experienceSwitchLoading, isPaymentLoading } = useAppSelector(
    (state) => state.groceryCart,
  );
  const opener = oneAtATime(navigator);

  // This return has to stay below the hooks: above them, their number would change with the stage,
  // which React does not allow.
  if (stage === "lost") return <LostOrder onGoToCart={() => void navigator.pop()} />;
  // The stage "open" is left out on purpose: the button must stay within reach there, as it is the
  // way to ask again.
  const isBusy = loads.isLoading || experienceSwitchLoading || isPaymentLoading || stage === "busy";
  // Being busy outranks the cart's own state, even an error. With a cart that has loaded and
  // isPaymentLoading true, the result is RELOADING.
  const state = isBusy ? ScreenState.RELOADING : screenState;
  // Choosing a time calls onTimeChosen, which notes the slot then in the store as the agreed one.
  // Without it, the check before ordering would still go by the time agreed earlier.
  const goToDeliverySlotScreen = () =>
    void opener.showModal({
      screen: "zarn.GroceryDeliverySlotsScreen",
      passProps: { onGetSlots: loads.setOffer, onSubmit: onTimeChosen, trackSource: "checkout_screen" },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // The cart message has its own text as key, so a new text mounts it afresh, with no state left
  // from the old one. The box for automatic checkout needs both the mode and a slot; until the
  // times are loaded it is left out. The toast stands beside the feedback view, so it stays
  // mounted whichever state that view shows.
  return (
    <View style={styles.screen}>
      <FeedbackView
        state={state}
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: loadCart }}
      >
        {() => (
          <>
            <ScrollView contentContainerStyle={{ paddingTop: UIManager.contentTopOffset("header") }}>
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {I18n.t("grocery_checkout_title")}
              </Text>
              <View style={styles.news}>
                <CartMessage
                  key={cartData.message}
                  text={cartData.message}
                  icon={ThemeManager.icons.groceryCartPriceAdjustment()}
                />
              </View>
              {isAutoCheckout(cartData.checkoutMode) && earliestAutoCheckoutSlot ? (
                <AutoCheckoutBox
                  navigator={navigator}
                  gmmSlot={earliestAutoCheckoutSlot}
                  manualCheckoutSlot={loads.firstManualCheckoutSlot}
                  trackSource="checkout_screen"
                />
              ) : null}
              <DeliveryInfo onChange={goToDeliverySlotScreen} />
              <Section
                title={I18n.t("grocery_checkout_items_added", { count: cartData.count })}
                link={{ text: I18n.t("grocery_checkout_view_cart"), onPress: () => void navigator.pop() }}
              >
                <ItemStrip items={cartData.items} />
              </Section>
              <MembershipOffer navigator={navigator} />
              <PaymentSection navigator={opener} zarnCreditsBalance={zarnCreditsBalance} />
              <Section title={I18n.t("grocery_checkout_order_summary")}>
                <GroceryOrderSummary orderSummary={cartData.orderSummary} />
              </Section>
            </ScrollView>
            <CheckoutButton
              zarnCreditsBalance={zarnCreditsBalance}
              isOpen={stage === "open"}
              isVeiled={state === ScreenState.RELOADING}
              onPress={onPlaceOrder}
            />
          </>
        )}
      </FeedbackView>
      <VIPToast />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  title: { paddingHorizontal: "$edgeSpacing", paddingTop: 12, fontSize: 22, fontWeight: "bold" },
  news: { paddingHorizontal: "$edgeSpacing" },
});
