/*
 * Shows the bank card chosen for paying with points, or an invitation to add one, next to a button
 * that adds or changes it. Adding fetches an encryption key and then opens the card form as an
 * overlay; the form hands the card back through a callback into the shared checkout state, from
 * which this row is drawn again. Changing goes through a confirming screen first and then takes
 * the same path.
 */
import { View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import { PaymentCardService } from "../../../../src/payment/PaymentCardService";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { lastDigits } from "../../../../src/utils/lastDigits";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { type CheckoutPartProps, useCheckoutState } from "../../checkout/useCheckoutState";
import { TouchPoints } from "../TouchPoints";

interface FoodAdcbCardProps extends CheckoutPartProps {
  /**
   * Called next to each change of requestState made here, so that the owner can show the work in
   * its own way.
   */
  setLoading: (isLoading: boolean) => void;
}

/** The card whose points are to pay, and the way to it. */
export function FoodAdcbCard({ checkout, setLoading }: FoodAdcbCardProps) {
  const { adcbCardDetails: card, requestState, data } = useCheckoutState(checkout);
  const orderPaymentAmount = amountOf(data?.orderPaymentAmount);
  const isBusy = requestState === RequestState.LOADING;

  const addCard = async () => {
    // Reads the state itself rather than the rendered isBusy, so a second press that comes before
    // the button is redrawn is turned away too.
    if (checkout.state.requestState === RequestState.LOADING) return;
    setLoading(true);
    checkout.set({ requestState: RequestState.LOADING });
    try {
      const { data: key } = await PaymentCardService.getCreatePaymentCardToken();
      // An answer without a key is handled like a failed request, since the form can't do without
      // it.
      if (!key?.encryptionKey) throw new Error("No key to encrypt the card with");
      // The checkout may have been left while the key was on its way, and the form mustn't open
      // over another page.
      if (!checkout.mounted) return;
      // Not awaited: the loading ends once the form has been asked for, not when the customer is
      // done with it.
      void checkout.navigator.showOverlay({
        screen: "zarn.FoodAddAdcbCardScreen",
        passProps: {
          encryptionKey: key.encryptionKey,
          onAdcbCardDetails: (adcbCardDetails) => checkout.set({ adcbCardDetails }),
          orderPaymentAmount,
        },
      });
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
    // Reached after a failure as well, once that has been told, so that the button can be pressed
    // again.
    checkout.set({ requestState: RequestState.SUCCESS });
    setLoading(false);
  };
  // Shown by the checkout's opener, whereas the card form is shown by its navigator. The key is
  // fetched only if the customer proceeds.
  const changeCard = () =>
    void checkout.opener.showOverlay({
      screen: "zarn.FoodChangeCardScreen",
      passProps: { onProceed: () => void addCard() },
    });
  // The warning needs an amount above the balance: 120 to pay with 100 on the card shows it, 100
  // with 100 doesn't. It leaves the button as it is.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {card ? (
          <>
            <Text style={styles.number}>{leftToRight(`•••• ${lastDigits(card.maskedCardNumber)}`)}</Text>
            <TouchPoints card={card} style={styles.balance} numberStyle={styles.bold} />
            {orderPaymentAmount > amountOf(card.balance) ? (
              <Text style={styles.missing}>{I18n.t("food_insufficient_balance")}</Text>
            ) : null}
          </>
        ) : (
          <Text style={styles.balance}>{I18n.t("food_adcb_invitation")}</Text>
        )}
      </View>
      <Button
        title={I18n.t(card ? "food_proceed_change" : "add_new_card")}
        disabled={isBusy}
        onPress={card ? changeCard : () => void addCard()}
        style={styles.add}
        textStyle={[styles.addText, isBusy && styles.disabledText]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 20,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: "$foodLightGray",
  },
  texts: { flex: 1, gap: 3, marginEnd: 20 },
  number: { fontSize: "$appFontSubhead", color: "$foodChineseBlack" },
  balance: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  bold: { fontWeight: "bold" },
  missing: { fontSize: 13, fontWeight: "600", color: "$pinkColor" },
  add: { minHeight: 44, justifyContent: "center" },
  addText: { fontSize: 15, fontWeight: "600", color: "$pinkColor" },
  disabledText: { color: "$grayColor" },
});
