/*
 * Lists the ways to pay that the customer has saved. The exported screen lets OfGroceryCustomer
 * stand in front, and PaymentCards does the work: on mounting it asks for the cards, reads the
 * answer from the paymentCard part of the store, and on leaving it clears that part again.
 * FeedbackView chooses between loading, error, empty and the list from that same state.
 */
import { useEffect, useMemo } from "react";
import { bindActionCreators } from "redux";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { FlatList } from "../../../../src/kit/FlatList";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { PaymentCardActions } from "../../../../src/payment/PaymentCardActions";
import { PaymentCardRow, type PaymentCardRowProps } from "../../../../src/payment/PaymentCardRow";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";

/**
 * Apple Pay has no id, so the list falls back to ccType for its key. It is a constant outside the
 * component, which keeps it the same object on each render.
 */
const applePay = { ccType: PaymentMethods.APPLE_PAY };

/** What groceries can be paid with: saved cards, and Apple Pay where the customer has agreed to it once. */
export const GroceryPaymentCardsScreen = ({ navigator }: ScreenProps) => (
  <OfGroceryCustomer navigator={navigator} headerTitle={I18n.t("grocery_modal_header_payment_cards")}>
    <PaymentCards navigator={navigator} />
  </OfGroceryCustomer>
);

function PaymentCards({ navigator }: Pick<ScreenProps, "navigator">) {
  const dispatch = useAppDispatch();
  // The bound actions must stay the same object between renders, because the effect below depends
  // on them. Without useMemo each render would clear the cards and ask for them again, and the
  // answer would cause the next render.
  const actions = useMemo(() => bindActionCreators(PaymentCardActions, dispatch), [dispatch]);
  const { cards, screenState, message, hasGroceryApplePaySubscription } = useAppSelector(
    ({ paymentCard }) => paymentCard,
  );
  // The cleanup resets the shared store, so cards and the Apple Pay flag don't linger after the
  // screen is closed.
  useEffect(() => {
    actions.getGroceryPaymentCards();
    AnalyticsZAT.trackPage("payments");
    return () => void actions.clear();
  }, [actions]);

  // Apple Pay goes last and counts as a row. With no cards but a subscription there is 1 row, so
  // the empty view stays away; with neither there are 0 and it shows.
  const rows: PaymentCardRowProps["card"][] = hasGroceryApplePaySubscription
    ? [...cards, applePay]
    : [...cards];
  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_modal_header_payment_cards")}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => actions.getGroceryPaymentCards() }}
        emptyView={{ isVisible: rows.length === 0, type: "PAYMENT_CARDS" }}
      >
        {() => (
          <FlatList
            data={rows}
            offsetHeader="none"
            keyExtractor={({ id, ccType }) => id ?? ccType ?? ""}
            renderItem={({ item }) => <PaymentCardRow card={item} paymentCardActions={actions} />}
            style={styles.list}
          />
        )}
      </FeedbackView>
    </GroceryModal>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: "$groceryZirconColor" },
});
