/*
 * Shows the last step of adding a card: the end of its number, its points with their worth, and a
 * button that hands control back through onDone. The order's amount is compared with the card's
 * balance, and a note about another card appears only where the order costs more. Nothing is
 * requested or kept here, so what shows follows from the props alone.
 */
import { View } from "react-native";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { lastDigits } from "../../../../src/utils/lastDigits";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { FoodAdcbCard } from "../../FoodCheckoutService";
import { TouchPoints } from "../TouchPoints";

interface CardPointsProps {
  card: FoodAdcbCard;
  /**
   * Left out, it counts as 0, and a balance of 0 or more then draws no note. With 120 on the card,
   * an order of 120 passes and one of 120.5 brings the note.
   */
  orderPaymentAmount?: number;
  onDone: () => void;
}

/** What a new card has to pay with. */
export function CardPoints({ card, orderPaymentAmount = 0, onDone }: CardPointsProps) {
  // The bank may leave the masked number null, and the points still have to show, so the number is
  // only read through lastDigits.
  const { maskedCardNumber, balance } = card;
  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {`${I18n.t("card_ending")}: ${leftToRight(lastDigits(maskedCardNumber))}`}
      </Text>
      <Text style={styles.label}>{I18n.t("zarn_pay_balance")}</Text>
      <View style={styles.box}>
        <TouchPoints card={card} style={styles.points} />
      </View>
      {amountOf(orderPaymentAmount) > amountOf(balance) ? (
        <Text style={styles.note}>
          <Text style={[styles.note, styles.missing]}>{I18n.t("food_insufficient_balance")}</Text>
          {`. ${I18n.t("food_adcb_add_another_card", { amount: getFormattedPrice(orderPaymentAmount, "").trim() })}`}
        </Text>
      ) : null}
      <PrimaryButton title={I18n.t("common_done")} onPress={onDone} style={styles.done} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
  title: { fontSize: "$appFontTitleExtraSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  label: { marginTop: 6, fontSize: 14, color: "$foodSlateGray" },
  box: { padding: 14, borderRadius: 10, backgroundColor: "$foodLightGray" },
  points: { fontSize: 16, lineHeight: 22, fontWeight: "bold", color: "$foodChineseBlack" },
  note: { fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
  missing: { fontWeight: "600", color: "$pinkColor" },
  done: { marginTop: 10 },
});
