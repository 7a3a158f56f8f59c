/*
 * Lets the customer choose a saved card, a new card, Apple Pay or credits, and reports the choice
 * to the screen around it. The choice lives in three states: the method, the card's id and whether
 * credits pay. Handlers only set these, and effects then call `onPaymentMethodChange` and
 * `onCardSelected`, so a choice made by code is reported just like a press. Once cards are loaded,
 * one is chosen in advance if nothing else has been.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Loader } from "../../../../src/kit/Loader";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { PaymentCredits } from "../../../../src/payment/PaymentChooser";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useApplePay } from "../../../../src/payment/useApplePay";
import { useCardCode } from "../../../../src/payment/useCardCode";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isRecord } from "../../../../src/utils/isRecord";
import type { HTCardInput } from "../../cards/HTPaymentCardUtils";
import type { HTSavedCard } from "../../cards/HTSavedCard";
import { useHTCards } from "../../cards/useHTCards";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { htNavigation } from "../../navigation/htNavigation";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { HTAddNewCard } from "./HTAddNewCard";
import { HTPaymentCard } from "./HTPaymentCard";
import { HTRadioBtn } from "./HTRadioBtn";

export interface HTPaymentMethodProps {
  navigator: ScreenNavigator;
  /** Also when its security code changes. */
  onCardSelected: (card: HTSavedCard, cvv: string) => void;
  /** "cc_zarnpay", "apple_pay", "wallet" or nothing, and whether credits pay. */
  onPaymentMethodChange: (paymentMethod: string, usesCredits?: boolean) => void;
  /** The customer's credits. */
  walletAmount?: number;
}

const { CC, APPLE_PAY } = PaymentMethods;
/**
 * Reported in place of the method while credits pay.
 */
const WALLET = "wallet";

/** How the customer pays: by a saved card or a new one, the phone's wallet, or credits. */
export function HTPaymentMethod(props: HTPaymentMethodProps) {
  const { navigator, onCardSelected, onPaymentMethodChange, walletAmount = 0 } = props;
  const { cards, isLoading, error, addNewCard, reloadCards } = useHTCards(navigator);
  const hasApplePay = useApplePay();
  // Empty until something is chosen, and reported as such after the first render. Switching
  // credits on leaves it alone, so switching them off again brings the earlier method back.
  const [method, setMethod] = useState("");
  const [usesCredits, setUsesCredits] = useState(false);
  const [cardId, setCardId] = useState<string>();
  const { cvv, setCvv } = useCardCode(cardId);
  // `undefined` while the list doesn't hold the chosen id, as can be the case for a card that was
  // just added.
  const chosenCard = cards.find((card) => String(card.id_token) === cardId);

  // The screen hears of each change, wherever it comes from.
  const reportMethod = useEffectEvent(() =>
    onPaymentMethodChange(usesCredits ? WALLET : method, usesCredits),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is told when one of them changes
  useEffect(() => reportMethod(), [method, usesCredits]);
  // Says nothing without a card. As the effect depends on `chosenCard`, the report follows once
  // the card turns up in the list.
  const reportCard = useEffectEvent(() => chosenCard && onCardSelected(chosenCard, cvv));
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => void reportCard(), [chosenCard, cvv]);

  // Credits and the other methods exclude each other, so choosing one of these switches credits
  // off.
  const choose = (code: string) => {
    setMethod(code);
    setUsesCredits(false);
  };
  // A card needs both its id and the card method; an id alone marks no row as chosen.
  const chooseCard = (id: string) => {
    setCardId(id);
    choose(CC);
  };

  /** Most customers pay as ever: by a card whose bank has agreed to it before. */
  const chooseFirst = useEffectEvent(() => {
    const [first] = cards;
    // Of two cards where only the second has a subscription, the second is taken. If none has one,
    // it is the first, and an empty list gives nothing.
    const usual = cards.find((card) => card.has_subscription) ?? first;
    // The list can change again later, for example after a card is added. What has been chosen by
    // then must stay.
    if (usual && !method && !usesCredits) chooseCard(String(usual.id_token));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the cards are there
  useEffect(() => chooseFirst(), [cards]);

  // Gives `HTAddNewCard` its yes or no. `undefined` from `addNewCard` means that the card wasn't
  // kept; with any other answer it counts as kept, even if no token comes along and the card can't
  // be chosen right away.
  const addCard = async (card: HTCardInput): Promise<boolean> => {
    const added = await addNewCard(card);
    if (added === undefined) return false;
    if (isRecord(added) && added.id_token) {
      const id = String(added.id_token);
      chooseCard(id);
      // The id is named because `cardId` in this closure is still the earlier one until the next
      // render. The customer has just typed the code, and this saves typing it again.
      setCvv(card.cvv, id);
    }
    return true;
  };

  // While credits pay, no card gets a `selectedCard`, so no row looks chosen although `cardId` is
  // kept. The message with the retry button needs an error, an empty list and no loading under
  // way: after a failed reload, cards that are still there stay usable without it. The switch for
  // credits appears only with a balance above zero.
  return (
    <>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("ht_payment_pay_with")}
          </Text>
          {isLoading ? <Loader size={20} /> : null}
        </View>
        <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("ht_payment_pay_with")}>
          {cards.map((card) => (
            <HTPaymentCard
              key={card.id_token}
              card={card}
              selectedCard={method === CC && !usesCredits ? cardId : undefined}
              saveSelectedCard={({ id_token }) => chooseCard(String(id_token))}
              cvv={cvv}
              onCVVChange={setCvv}
            />
          ))}
          {hasApplePay ? (
            <HTRadioBtn
              isSelected={method === APPLE_PAY && !usesCredits}
              label={I18n.t("apple_pay")}
              imageSource={Icons.applePay()}
              onSelect={() => choose(APPLE_PAY)}
            />
          ) : null}
        </View>
        {error && cards.length === 0 && !isLoading ? (
          <View style={styles.failure}>
            <Text style={styles.failureText}>{I18n.t("ht_payment_cards_missing")}</Text>
            <Button title={I18n.t("retry")} onPress={() => void reloadCards()} textStyle={styles.link} />
          </View>
        ) : null}
        <Button
          title={`+ ${I18n.t("ht_payment_add_card")}`}
          onPress={() => htNavigation(navigator).showOverlay(<HTAddNewCard addCard={addCard} />)}
          style={styles.add}
          textStyle={styles.link}
        />
        {walletAmount > 0 ? (
          <PaymentCredits
            isSwitch
            isUsed={usesCredits}
            onChange={setUsesCredits}
            note={
              <>
                <Text style={styles.credits}>{I18n.t("ht_payment_use_credits")}</Text>
                <Price price={walletAmount} style={styles.balance} />
              </>
            }
          />
        ) : null}
      </View>
      <HTComponentDivider />
    </>
  );
}

/**
 * The heading's minimum height of 36 leaves room for the loader of 20, so the rows below don't
 * move when it comes and goes.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: HTSpacing.level8, paddingVertical: HTSpacing.level6 },
  heading: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level5, minHeight: 36 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  failure: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level6, minHeight: 44 },
  failureText: { flexShrink: 1, fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  add: { alignSelf: "flex-start", alignItems: "flex-start", minHeight: 44 },
  link: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.primary },
  credits: { fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  balance: { fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
});
