/*
 * Lists the facts of one order under its picture, each in a row of its own. Date and picture are
 * read through wire, so that a change of the server's field names stays there. The order number
 * has no condition; the other rows depend on what the order holds.
 */
import { View } from "react-native";
import { formatDate } from "../i18n/formatDate";
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { InfoRow } from "../kit/InfoRow";
import { Price } from "../kit/Price";
import { StyleSheet } from "../theme/StyleSheet";
import { isAmount } from "../utils/isAmount";
import { leftToRight } from "../utils/leftToRight";
import { countCards } from "./countCards";
import { type GameCardOrder, wire } from "./wire";

/** What was ordered, when, and what it cost. What the server doesn't say is left out. */
export function OrderFacts({ order }: { order: GameCardOrder }) {
  // The quantity stands in the row of the name, so without a name it isn't shown either. A
  // quantity of 0 leaves that row without a count.
  const { orderNr, name, quantity, total } = order;
  // Worked out even when the order has no date; the row below asks for the raw date again and
  // leaves this text unused then.
  const date = leftToRight(formatDate(wire.dateOf(order), "DD/MM/YYYY"));
  return (
    <View style={styles.box}>
      <Image source={wire.pictureOf(order)} resizeMode="contain" style={styles.picture} />
      {name ? <InfoRow label={name}>{quantity ? countCards(quantity) : null}</InfoRow> : null}
      <InfoRow label={I18n.t("gm_c_order_id")}>{leftToRight(orderNr)}</InfoRow>
      {wire.dateOf(order) ? <InfoRow label={I18n.t("gm_c_order_date")}>{date}</InfoRow> : null}
      {isAmount(total) ? (
        <InfoRow isBold label={I18n.t("gm_c_total_amount")}>
          <Price price={total} precision={2} style={styles.total} />
        </InfoRow>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 12, backgroundColor: "$whiteColor" },
  picture: { alignSelf: "center", width: 101, height: 103, marginBottom: 8 },
  total: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
});
