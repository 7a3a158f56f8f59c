/*
 * Shows one saved card as a radio button in a list to pay from, and adds a field for the security
 * code when the card is chosen and the checkout asks for a code. The parent owns the choice: the
 * row reports a press through `onSelect` and is told the outcome by `isSelected`. The code lives
 * in the store, where typing puts it and from where the field reads it back.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { CvvInput } from "../CvvInput";
import { getPaymentMethodData } from "../getPaymentMethodData";
import { PaymentCardActions } from "../PaymentCardActions";
import type { SavedPaymentCard } from "../SavedPaymentCard";

/**
 * `isSelected` should hold for one row at a time: each row for which it does shows a field, and
 * those fields would share one code.
 */
export interface PaymentCardRowSelectProps {
  card: SavedPaymentCard;
  isSelected: boolean;
  onSelect: (id: string) => void;
}

/** One of the customer's cards, to pay with; the chosen one takes its security code where the bank wants it. */
export function PaymentCardRowSelect({ card, isSelected, onSelect }: PaymentCardRowSelectProps) {
  const { id, ccType, ccMasked = "" } = card;
  const dispatch = useAppDispatch();
  // `cvvRequired` concerns the checkout as a whole, so it is joined with `isSelected` to keep the
  // field out of the other rows. Both the field and the hint under it hang on this value.
  const isCodeWanted = useAppSelector(({ checkout }) => Boolean(checkout.cvvRequired)) && isSelected;
  // A single value for the whole store, not one per card. It outlives this row's field, which may
  // come and go with the selection.
  const cvv = useAppSelector(({ paymentCard }) => paymentCard.cvv);
  // Serves the border's colour alone, so it can stay in the row.
  const [isFocused, setFocused] = useState(false);
  const { radio2Checked, radio2Unchecked } = ThemeManager.icons;
  // Compared in capitals, as `ccType` is written. It picks the hint that sends the customer to the
  // front of the card; other brands get the one for the back.
  const isAmex = ccType === "AMEX";
  // The chosen row's radio is disabled, so `onSelect` isn't called again for the card that is
  // already chosen. The code field stands beside the touchable part and not within it, so a tap on
  // the field isn't taken for a press on the radio.
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <View style={styles.line}>
        <Touchable
          accessibilityLabel={undefined}
          accessibilityRole="radio"
          aria-checked={isSelected}
          disabled={isSelected}
          onPress={() => onSelect(id)}
          style={styles.choice}
        >
          <Image source={(isSelected ? radio2Checked : radio2Unchecked)()} style={styles.radio} />
          <Text allowFontScaling style={styles.number}>
            {leftToRight(ccMasked)}
          </Text>
          <Image source={getPaymentMethodData(ccType).image()} resizeMode="contain" style={styles.brand} />
        </Touchable>
        {isCodeWanted ? (
          <CvvInput
            value={cvv}
            onChange={(code) => void dispatch(PaymentCardActions.setCvv(code))}
            brand={ccType}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            placeholder="•••"
            style={[styles.code, isFocused && styles.focusedCode]}
          />
        ) : null}
      </View>
      {isCodeWanted ? (
        <Text allowFontScaling style={styles.message}>
          {I18n.t(isAmex ? "card_cvv_front" : "card_cvv_back")}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The line is at least 48 high and the field 36, so the row's first line doesn't grow when the
 * field appears. `choice` takes the width that is left, and `focusedCode` comes after `code` in
 * the field's style so that its border colour wins.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, borderRadius: 8 },
  selected: { paddingBottom: 4, backgroundColor: "$lightBlueColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 48 },
  choice: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  radio: { width: 17, height: 17 },
  number: { fontSize: 14, fontWeight: "bold" },
  brand: { width: 28, height: 18 },
  code: {
    width: 72,
    height: 36,
    paddingHorizontal: 8,
    textAlign: "center",
    fontWeight: "bold",
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "$zarnGrey2",
    backgroundColor: "$whiteColor",
  },
  focusedCode: { borderColor: "$accentColor" },
  message: { marginBottom: 8, fontSize: 12, color: "$steelColor" },
});
