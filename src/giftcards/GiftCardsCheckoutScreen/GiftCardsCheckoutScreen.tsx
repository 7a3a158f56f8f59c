/*
 * Shows the summary of a gift-card order above a footer that pays for it by card. The card state
 * lives in one useCardCheckout, whose callback adds the order and its category to the purchase it
 * is handed and passes the whole to buyGiftCards. The overlays for adding and for changing a card
 * receive handlers of that same checkout, so what is done there acts on the state the footer is
 * given. While the cards are loading, a loader takes the place of the whole page.
 */
import { useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { CardFooter } from "../../ordering/byCard/CardFooter";
import { useCardCheckout } from "../../ordering/byCard/useCardCheckout";
import { ScreenState } from "../../store/states";
import type { GiftCardCategory, GiftCardOrderDraft } from "../GiftCardData";
import { buyGiftCards } from "./buyGiftCards";
import { OrderSummary } from "./OrderSummary";
import { styles } from "./styles";

export interface GiftCardsCheckoutScreenProps extends ScreenProps {
  orderDetails: GiftCardOrderDraft;
  selectedCategory: GiftCardCategory;
}

/** Sums up an order of gift cards and takes a card to pay it. */
export const GiftCardsCheckoutScreen: ScreenComponent<GiftCardsCheckoutScreenProps> = (props) => {
  const { navigator, orderDetails, selectedCategory } = props;
  const checkout = useCardCheckout(navigator, (purchase) =>
    buyGiftCards({ ...purchase, orderDetails, selectedCategory }),
  );
  // The initializer runs once, so every render uses the same wrapper around the navigator instead
  // of a fresh one.
  const [taps] = useState(() => oneAtATime(navigator));
  useNoScreenshots();

  const { onSelectPaymentCard, onSubmit, onChangeCvv, onSubmitForNewlyAddedCard } = checkout;
  const addNewCard = () => {
    AnalyticsZAT.track("giftcard_add_newcard");
    // This goes through the navigator itself, not through taps: the same function is also handed
    // to the payment-method overlay, which taps has opened.
    void navigator.showOverlay({
      screen: "zarn.GiftCardsAddCardScreen",
      passProps: { onSubmitForNewlyAddedCard },
    });
  };
  const changePaymentMethod = () =>
    void taps.showOverlay({
      screen: "zarn.GiftCardsSelectPaymentMethodScreen",
      passProps: {
        orderDetails,
        paymentCards: checkout.cards,
        selectedPaymentCard: checkout.selectedCard,
        onSelectPaymentCard,
        onSubmit,
        onChangeCvv,
        addNewCard,
      },
    });

  // Has to stay below the hooks, as React needs the same hooks to run on every render, loading or
  // not.
  if (checkout.cardsState === ScreenState.LOADING) return <Loader size={25} style={styles.loader} />;
  return (
    <ScreenView isKeyboardAware style={styles.screen}>
      <ScrollView
        offsetHeader="none"
        keyboardShouldPersistTaps="handled"
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <OrderSummary order={orderDetails} />
      </ScrollView>
      <CardFooter
        checkout={checkout}
        payWith={I18n.t("gc_pay_with")}
        addTitle={I18n.t("gc_add_new_card")}
        onChangeCard={changePaymentMethod}
        onAddCard={addNewCard}
      />
    </ScreenView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
GiftCardsCheckoutScreen.options = () => ({
  topBar: { title: { text: I18n.t("gc_confirm_and_pay") } },
  bottomTabs: { visible: false, drawBehind: true },
});
