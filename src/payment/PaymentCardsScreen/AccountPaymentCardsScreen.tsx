/*
 * Draws the saved cards held in the store's `paymentCard` state and, once they are loaded, a
 * button that opens the card form as a modal. Mounting dispatches the request for the list, and
 * the `screenState` and `message` that come back through the store feed the loader, the error view
 * with its retry, and the list. The rows get the same bound actions as the screen, so what a row
 * changes returns through the store and not through a callback. Unmounting dispatches `clear`.
 */
import { useEffect, useMemo } from "react";
import { bindActionCreators } from "redux";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useHelpButton } from "../../help/useHelpButton";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { renderIf } from "../../kit/renderIf";
import { ScreenView } from "../../kit/ScreenView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { PaymentCardActions } from "../PaymentCardActions";
import { PaymentCardRow } from "../PaymentCardRow";

/** The customer's saved cards. */
export const AccountPaymentCardsScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const dispatch = useAppDispatch();
  // The effect below depends on this object: bound anew at each render, it would clear and load
  // the cards every time.
  const actions = useMemo(() => bindActionCreators(PaymentCardActions, dispatch), [dispatch]);
  const { cards, screenState, message } = useAppSelector(({ paymentCard }) => paymentCard);
  useHelpButton(navigator, "payment_page");

  useEffect(() => {
    actions.getPaymentCards();
    AnalyticsZAT.trackPage("payments");
    // `void` drops the action's result, because React expects a clean-up function to return
    // nothing.
    return () => void actions.clear();
  }, [actions]);

  const addCard = () => void navigator.showModal({ screen: "zarn.PaymentCardFormScreen" });
  // Drawn outside the `FeedbackView`, so after a successful load it is there even when the list is
  // empty.
  const renderAdd = () => (
    <PrimaryButton title={I18n.t("add_new_card")} onPress={addCard} style={styles.add} />
  );
  // A row's key holds `isDefault` beside the id, so a card that becomes the default is mounted
  // afresh: `7-false` turns into `7-true`.
  return (
    <ScreenView style={Marketplace.isFood() ? styles.greyScreen : undefined}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => actions.getPaymentCards() }}
        emptyView={{ isVisible: cards.length === 0, type: "PAYMENT_CARDS" }}
      >
        {() => (
          <FlatList
            data={cards}
            offsetHeader="none"
            keyExtractor={({ id, isDefault }) => `${id}-${isDefault}`}
            renderItem={({ item }) => <PaymentCardRow card={item} paymentCardActions={actions} />}
          />
        )}
      </FeedbackView>
      {renderIf(screenState === "SUCCESS", renderAdd)}
    </ScreenView>
  );
};

// A function, so that the title is looked up when the options are read and not while the module
// loads.
AccountPaymentCardsScreen.options = () => ({ topBar: { title: { text: I18n.t("payment") } } });

const styles = StyleSheet.create({
  greyScreen: { backgroundColor: "$zarnGrey4" },
  add: { marginHorizontal: "$edgeSpacing", marginBottom: "$safeAreaBottomSpacing + 15" },
});
