/*
 * Draws the order as a two-part card, with the chosen design above and the amount, quantity and
 * total below. Both halves are render functions handed to PunchHoleBorderCard, and what they show
 * is worked out from the order at each render, so no state is kept here.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { InfoRow } from "../../kit/InfoRow";
import { Price } from "../../kit/Price";
import { PunchHoleBorderCard } from "../../kit/PunchHoleBorderCard";
import { countCards } from "../countCards";
import type { GiftCardOrderDraft } from "../GiftCardData";
import { ground } from "../GiftCardVoucher";
import { styles } from "./styles";

/** What is about to be bought. */
export function OrderSummary({ order }: { order: GiftCardOrderDraft }) {
  const { selectedTheme, giftCardAmount, qty } = order;
  const upper = () => (
    <View style={styles.design}>
      <Image source={selectedTheme.image_url} style={styles.picture} />
      <View style={styles.shadow} />
    </View>
  );
  // The total is the worth of one card times the quantity: 3 cards of 50 show 50 as the amount and
  // 150 as the total.
  const lower = () => (
    <View style={styles.info}>
      <InfoRow label={I18n.t("gc_amount")}>
        <Price price={giftCardAmount} style={styles.value} />
      </InfoRow>
      <InfoRow label={I18n.t("quantity")}>{countCards(qty)}</InfoRow>
      <View style={styles.line} />
      <InfoRow isBold label={I18n.t("gc_total_amount")}>
        <Price price={giftCardAmount * qty} style={styles.total} />
      </InfoRow>
    </View>
  );
  return <PunchHoleBorderCard bgColor={ground} CardUpperComponent={upper} CardLowerComponent={lower} />;
}
