/*
 * Shows the chosen payment method and, where there is a balance, a switch for credits. The method
 * and the credits in use come from the store, while cards, balance and the card's code come from
 * the cart object of the screen. Three cases exclude one another: a card with its code field,
 * another method with a link to change it, or a button to choose one.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentCredits } from "../../../../src/payment/PaymentChooser";
import { PaymentMethodLine } from "../../../../src/payment/PaymentMethodPreview";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { ChosenCard } from "../../../../src/payment/SavedCards";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { Section } from "./Section";
import type { InstantCart } from "./useInstantCart";

interface Props {
  cart: InstantCart;
  choosePayment: () => void;
}

/** How the order is paid: by one method, and by credits as far as they go. */
export function PaymentSection({ cart, choosePayment }: Props) {
  // A missing walletAmount counts as 0, which shows the switch as off. Any amount above 0 shows it
  // as on, even if it covers just part of the order.
  const { paymentMethodCode, walletAmount = 0 } = useAppSelector(({ instantCart }) => instantCart.cartData);
  // Without a balance, or with one of 0, the credits aren't offered at all.
  const { balance = 0, pressCredits } = cart;
  // A card has its own way to the others.
  const isCard = paymentMethodCode === PaymentMethods.CC;
  return (
    <Section
      title={I18n.t("instant_payment_method")}
      link={paymentMethodCode && !isCard ? { text: I18n.t("change"), onPress: choosePayment } : undefined}
    >
      {isCard ? (
        <Card cart={cart} choosePayment={choosePayment} />
      ) : paymentMethodCode ? (
        <PaymentMethodLine {...getPaymentMethodData(paymentMethodCode)} />
      ) : (
        <Touchable accessibilityLabel={undefined} onPress={choosePayment} style={styles.choose}>
          <Text allowFontScaling style={styles.chooseText}>
            {I18n.t("instant_choose_payment")}
          </Text>
        </Touchable>
      )}
      {balance > 0 ? (
        <View style={styles.credits}>
          <PaymentCredits
            isSwitch
            note={
              <Price
                allowFontScaling
                price={balance}
                localizationId="instant_use_credits"
                style={styles.balance}
              />
            }
            isUsed={walletAmount > 0}
            onChange={pressCredits}
          />
        </View>
      ) : null}
    </Section>
  );
}

/**
 * The card's code is held by cart and not here, so it outlasts the new mounts that the key brings
 * about.
 */
function Card({ cart, choosePayment }: Props) {
  // The chosen card may be absent from cards, for instance before they have loaded. Then token and
  // mask from the cart data make up a card that can still be shown.
  const { paymentToken = "", creditCardMask } = useAppSelector(({ instantCart }) => instantCart.cartData);
  // Each rise of codeRequests, say from 1 to 2, changes the key and mounts ChosenCard anew, so its
  // focus is decided again. With 0 requests, or with a code already typed, the field doesn't ask
  // for the cursor.
  const { cards, cvv, setCvv, codeRequests } = cart;
  return (
    <ChosenCard
      // A new request puts the cursor there again.
      key={codeRequests}
      card={cards.find(({ id }) => id === paymentToken) ?? { id: paymentToken, ccMasked: creditCardMask }}
      cvv={cvv}
      onChangeCvv={setCvv}
      shouldFocusCvv={codeRequests > 0 && !cvv}
      onChange={choosePayment}
      style={styles.card}
    />
  );
}

/**
 * The card drops its own padding at the start because Section already insets its content.
 */
const styles = StyleSheet.create({
  card: { paddingStart: 0 },
  choose: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
    borderColor: "$instantPrimaryColor",
  },
  chooseText: { fontSize: 15, fontWeight: "bold", color: "$instantPrimaryColor" },
  credits: { marginTop: 8, borderTopWidth: 1, borderTopColor: "$instantProductBoxBorderGray" },
  balance: { fontSize: 14, color: "$instantCTAColor" },
});
