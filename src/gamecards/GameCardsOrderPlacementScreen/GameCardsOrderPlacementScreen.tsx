/*
 * Joins three parts: useCardCheckout keeps the cards, the code and the progress of the payment,
 * buyGameCards does the ordering, and the overlays change the choice through callbacks of the
 * checkout. The footer draws from the same checkout object, so a card picked in an overlay shows
 * up there at once. The list of cards decides whether the page, or an error with a retry, is
 * shown.
 */
import { useState } from "react";
import { View } from "react-native";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { CardFooter } from "../../ordering/byCard/CardFooter";
import { useCardCheckout } from "../../ordering/byCard/useCardCheckout";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { creamOptions } from "../creamOptions";
import type { GameCard } from "../GameCardData";
import { useCardOfToday } from "../useCardOfToday";
import { buyGameCards } from "./buyGameCards";
import { OrderSummary } from "./OrderSummary";

export interface GameCardsOrderPlacementScreenProps extends ScreenProps {
  gameCard: GameCard;
  quantity: number;
}

/** Sums up an order of game cards and takes one of the customer's cards to pay it. */
export const GameCardsOrderPlacementScreen: ScreenComponent<GameCardsOrderPlacementScreenProps> = (props) => {
  const { navigator, quantity } = props;
  // Checks the card again, although the screen before did so too: this one can be left open just
  // as long.
  const gameCard = useCardOfToday(navigator, props.gameCard);
  // The checkout supplies card, code and the rest of the purchase; card and quantity of the order
  // are added last.
  const checkout = useCardCheckout(navigator, (purchase) =>
    buyGameCards({ ...purchase, gameCard, quantity }),
  );
  // One wrapper for the life of the screen, as it must remember earlier taps between renders.
  const [taps] = useState(() => oneAtATime(navigator));
  useNoScreenshots();

  const { onSelectPaymentCard, onChangeCvv, onSubmit, onSubmitForNewlyAddedCard } = checkout;
  // Called from the footer and also from within the payment sheet, while that overlay is still
  // open.
  const addNewCard = () =>
    void navigator.showOverlay({
      screen: "zarn.GameCardsAddCardScreen",
      passProps: { onSubmitForNewlyAddedCard },
    });
  // The sheet gets the cards and the choice as they are at this press; what the customer does
  // there comes back through the callbacks.
  const changePaymentMethod = () =>
    void taps.showOverlay({
      screen: "zarn.GameCardsSelectPaymentMethodScreen",
      passProps: {
        paymentCards: checkout.cards,
        selectedPaymentCard: checkout.selectedCard,
        onSelectPaymentCard,
        onChangeCvv,
        onSubmit,
        addNewCard,
      },
    });
  // Who has cards already, or is paying with a new one, can do without the newest list.
  const isMissing = checkout.cards.length === 0 && !checkout.isPlacing;
  // An error while two cards are known becomes SUCCESS, and the page stays usable. With no cards
  // and no payment under way it stays ERROR and offers the retry. During a payment with a new card
  // the page must stay too, or its progress and failure message would vanish.
  const state =
    checkout.cardsState === ScreenState.ERROR && !isMissing ? ScreenState.SUCCESS : checkout.cardsState;
  return (
    <FeedbackView
      state={state}
      style={styles.screen}
      errorView={{
        message: I18n.t("common_something_went_wrong"),
        buttonAction: () => void checkout.fetchPaymentCards(),
      }}
    >
      {() => (
        <ScreenView isKeyboardAware style={styles.screen}>
          <ScrollView offsetHeader="none" keyboardShouldPersistTaps="handled" style={styles.screen}>
            <OrderSummary gameCard={gameCard} quantity={quantity} />
          </ScrollView>
          <View style={styles.footer}>
            <CardFooter
              checkout={checkout}
              payWith={I18n.t("gm_c_pay_with")}
              addTitle={I18n.t("gm_c_add_new_card")}
              onChangeCard={changePaymentMethod}
              onAddCard={addNewCard}
            >
              {checkout.hasFailed ? (
                <Text allowFontScaling accessibilityRole="alert" style={styles.failure}>
                  {I18n.t("gm_c_failed_place_order")}
                </Text>
              ) : null}
            </CardFooter>
          </View>
        </ScreenView>
      )}
    </FeedbackView>
  );
};

GameCardsOrderPlacementScreen.options = () => creamOptions(I18n.t("gm_c_order_placement_screen_title"));

/**
 * The footer floats over the page and has no fixed height; OrderSummary leaves the room for it.
 * "start" and "end" follow the reading direction.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  footer: { position: "absolute", start: 0, end: 0, bottom: 0 },
  failure: { textAlign: "center", fontSize: 13, lineHeight: 18, color: "$redColor" },
});
