/*
 * Shows a saved card, or the groceries' Apple Pay subscription, with a switch that makes it the
 * default and a button that removes it. Removal goes through an alert first; once confirmed, the
 * row marks itself as leaving and calls the action that fits its kind. The actions come from the
 * parent already bound, and each gets a callback with which the row learns that the work is over.
 * A removed row disappears because the parent stops rendering it, not by anything done here.
 */
import { useState } from "react";
import { Alert, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { SwitchComponent } from "../../kit/SwitchComponent";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { CardToIcon } from "../../theme/CardToIcon";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { lastDigits } from "../../utils/lastDigits";
import { leftToRight } from "../../utils/leftToRight";
import type { PaymentCardActions } from "../PaymentCardActions";
import type { SavedPaymentCard } from "../SavedPaymentCard";

/**
 * Picked from the creators themselves, so a changed name or parameter there shows up here as a
 * type error.
 */
type Actions = Pick<
  typeof PaymentCardActions,
  "deletePaymentCard" | "setPaymentCardAsDefault" | "deleteGroceryApplePaySubscription"
>;

/**
 * Apart from `ccType`, any part of the card may be missing, the id included, so the row checks
 * each before it relies on it.
 */
export interface PaymentCardRowProps {
  /** Groceries' Apple Pay subscription is a card with a type alone, "apple_pay". */
  card: Pick<SavedPaymentCard, "ccType"> & Partial<SavedPaymentCard>;
  /** Bound to the store. */
  paymentCardActions: { [Name in keyof Actions]: (...inputs: Parameters<Actions[Name]>) => unknown };
}

/**
 * Expects small letters: the caller turns "VISA" into "visa", which finds its entry in
 * `CardToIcon`. `Object.hasOwn` keeps a brand such as "constructor" from finding an inherited
 * member, and an unknown brand gets the plain card. The table holds functions, hence the call at
 * the end.
 */
function iconOf(brand: string) {
  const { card, applePay } = ThemeManager.icons;
  if (brand === "apple_pay") return applePay();
  return (Object.hasOwn(CardToIcon, brand) ? CardToIcon[brand as keyof typeof CardToIcon] : card)();
}

/** A saved card, with what can be done with it. */
export function PaymentCardRow({ card, paymentCardActions }: PaymentCardRowProps) {
  const { id, ccType = "", ccMasked = "", ccExpiry, isDefault } = card;
  // True from the confirmation until the action's callback. Meanwhile the button shows that it is
  // busy and the switch is gone, so a card on its way out can't be made the default.
  const [isLeaving, setIsLeaving] = useState(false);
  // Joined inside the selector because a string compares by value; a new array each time would
  // render the row again at every change of the store. `filter` drops a missing name, so no stray
  // space is left.
  const owner = useAppSelector(({ customer }) =>
    [customer.firstName, customer.lastName].filter(Boolean).join(" "),
  );
  const isApplePay = ccType === "apple_pay";
  // Serves as the alert's text and as the name of the number, the switch and the button for screen
  // readers, which is how rows in a list are told apart.
  const name = isApplePay
    ? "Apple Pay"
    : I18n.t("card_ending_in", { brand: ccType, digits: lastDigits(ccMasked) });

  // `stay` is passed as `onDone`, which comes after a failure too, so a card that couldn't be
  // removed gets its button and switch back. The subscription is looked at first because it has no
  // id to delete by.
  const remove = () => {
    setIsLeaving(true);
    const stay = () => setIsLeaving(false);
    if (isApplePay) paymentCardActions.deleteGroceryApplePaySubscription(stay);
    else if (id) paymentCardActions.deletePaymentCard(id, stay);
  };
  // Only the destructive button leads to `remove`. The cancelling one has no handler: it closes
  // the alert and leaves the row as it was.
  const askToRemove = () =>
    Alert.alert(I18n.t("card_delete_question"), name, [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("card_delete"), style: "destructive", onPress: remove },
    ]);
  // The switch needs an id, so the subscription has none. Its handler returns a promise that
  // resolves with `onDone`, after a failure as well, and it never rejects; the switch therefore
  // can't tell from it whether the change worked, which `isDefault` shows.
  return (
    <View style={[styles.card, Marketplace.isInstant() && styles.framedCard]}>
      <View style={styles.line}>
        <Image source={iconOf(ccType.toLowerCase())} style={styles.brand} />
        <Text allowFontScaling accessibilityLabel={name} style={styles.number}>
          {isApplePay ? name : leftToRight(ccMasked)}
        </Text>
      </View>
      {ccExpiry ? (
        <View style={styles.details}>
          <Text allowFontScaling numberOfLines={1} style={styles.owner}>
            {owner}
          </Text>
          <Text allowFontScaling style={styles.expiry}>
            {I18n.t("card_expiry")} {leftToRight(ccExpiry)}
          </Text>
        </View>
      ) : null}
      <View style={styles.separator} />
      <View style={styles.actions}>
        {id && !isLeaving ? (
          <SwitchComponent
            name={name}
            state={isDefault === true}
            onStateChange={() =>
              new Promise<void>((resolve) => void paymentCardActions.setPaymentCardAsDefault(id, resolve))
            }
          />
        ) : null}
        <Button
          title={I18n.t("card_delete")}
          accessibilityLabel={`${I18n.t("card_delete")}, ${name}`}
          isLoading={isLeaving}
          onPress={askToRemove}
          style={styles.action}
          textStyle={styles.removeText}
        />
      </View>
    </View>
  );
}

/**
 * These two go to the styles uncalled, like the functions inside them. Calling them here would
 * settle the size while the module loads, whichever marketplace is in use later.
 */
const headingSize = () => (Marketplace.isFood() ? ThemeManager.metrics.appFontFootnote() : 14);
const valueSize = () => (Marketplace.isFood() ? ThemeManager.metrics.appFontSubhead() : 14);

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    // Zarn and food rows reach the edges of their container, others keep the usual spacing.
    marginHorizontal: () =>
      Marketplace.isZarn() || Marketplace.isFood() ? 0 : ThemeManager.metrics.edgeSpacing(),
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 16,
    paddingBottom: 4,
    // Zarn alone has square corners, so a food row has no side margin and still has rounded
    // corners.
    borderRadius: () => (Marketplace.isZarn() ? 0 : 6),
    backgroundColor: "$whiteColor",
  },
  framedCard: { marginTop: 5, marginBottom: 5, borderWidth: 1, borderColor: "$zarnGrey2" },
  line: { flexDirection: "row", alignItems: "center", gap: 12 },
  brand: { width: 32, height: 20 },
  number: { flex: 1, fontSize: valueSize, fontWeight: "bold" },
  details: { flexDirection: "row", flexWrap: "wrap", columnGap: 12, marginTop: 8, marginBottom: 12 },
  owner: { flexGrow: 1, flexShrink: 1, fontSize: headingSize, color: "$steelColor" },
  expiry: { fontSize: headingSize, color: "$steelColor" },
  separator: { height: 1, backgroundColor: "$zarnGrey4" },
  actions: { flexDirection: "row", justifyContent: "flex-end", gap: 20 },
  action: { minHeight: 44, alignItems: "flex-end" },
  removeText: { fontSize: 14, fontWeight: "bold", color: "$redColor" },
});
