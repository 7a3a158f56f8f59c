/*
 * Draws one past order as a card with a picture in the upper half and the facts with a button in
 * the lower. It keeps no state: all it shows comes from the order, and a press goes back to the
 * list through onPress. The order number and the total have their rows in any case, the date and
 * the count only where they are known.
 */
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { InfoRow } from "../../kit/InfoRow";
import { Price } from "../../kit/Price";
import { PunchHoleBorderCard } from "../../kit/PunchHoleBorderCard";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import { leftToRight } from "../../utils/leftToRight";
import { countCards } from "../countCards";
import type { GiftCardOrder } from "../GiftCardData";
import { ground } from "../GiftCardVoucher";

interface Props {
  order: GiftCardOrder;
  /**
   * Handed to the button alone, not to the card around it.
   */
  onPress: () => void;
}

export function PastOrder({ order, onPress }: Props) {
  const { order_nr: number, purchased_on: date, total_amount: total } = order;
  // A quantity of 0 is falsy, so the row with the count is left out instead of showing no cards.
  const quantity = amountOf(order.quantity);
  // The design of the order itself comes first, then that of its first card. Only null or
  // undefined leads on to the next source, and if both are missing the picture has no source.
  const picture = order.theme_details?.image_url ?? order.giftcard_list?.[0]?.theme_details?.image_url;
  const upper = () => <Image source={picture} style={styles.picture} />;
  const lower = () => (
    <View style={styles.info}>
      <InfoRow label={I18n.t("gc_order_id")}>{leftToRight(number)}</InfoRow>
      {date ? <InfoRow label={I18n.t("gc_purchased_on")}>{formatDate(date)}</InfoRow> : null}
      {quantity ? <InfoRow label={I18n.t("quantity")}>{countCards(quantity)}</InfoRow> : null}
      <InfoRow isBold label={I18n.t("gc_total_amount")}>
        <Price price={total} style={styles.total} />
      </InfoRow>
      <Button
        title={I18n.t("gc_more_details")}
        accessibilityLabel={[I18n.t("gc_more_details"), number].filter(Boolean).join(": ")}
        onPress={onPress}
        style={styles.details}
        textStyle={styles.detailsText}
      />
    </View>
  );
  return <PunchHoleBorderCard bgColor={ground} CardUpperComponent={upper} CardLowerComponent={lower} />;
}

/**
 * The picture comes from an address, and React Native doesn't size such images by itself, hence
 * the fixed width and height.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: "center", width: 179, height: 110, marginTop: 20, marginBottom: 8, borderRadius: 8 },
  info: { paddingHorizontal: 16, paddingTop: 6, paddingBottom: 14 },
  total: { fontSize: 15, lineHeight: 21, fontWeight: "bold" },
  details: { alignSelf: "flex-end", minHeight: 40, justifyContent: "center" },
  detailsText: { fontSize: 14, textDecorationLine: "underline", color: "$accentColor" },
});
