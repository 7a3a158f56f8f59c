/*
 * Lays out the card, its single price, the quantity and the total in one white box, with a note on
 * refunds at the end. It holds no state and works out nothing itself: the total comes from
 * wire.total, as on the order details screen, so both screens show the same amount for the same
 * card and quantity.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { InfoRow } from "../../kit/InfoRow";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { countCards } from "../countCards";
import type { GameCard } from "../GameCardData";
import { wire } from "../wire";

/**
 * Both values come from the payment screen, which hands the same two to buyGameCards. What is read
 * here is therefore what gets ordered; a different source for either would break that.
 */
interface Props {
  gameCard: GameCard;
  quantity: number;
}

/** What is about to be bought. */
export const OrderSummary = ({ gameCard, quantity }: Props) => (
  <View style={styles.card}>
    <Image source={ThemeManager.icons.gameCardsCardClip()} style={styles.clip} />
    <Image source={gameCard.imageUrl} resizeMode="contain" style={styles.picture} />
    <Text allowFontScaling accessibilityRole="header" style={styles.name}>
      {gameCard.name}
    </Text>
    <InfoRow label={I18n.t("gm_c_game_card_amount")}>
      <Price allowFontScaling price={gameCard.price} precision={2} style={styles.value} />
    </InfoRow>
    <InfoRow label={I18n.t("gm_c_quantity")}>{countCards(quantity)}</InfoRow>
    <View style={styles.line} />
    <InfoRow isBold label={I18n.t("gm_c_total_amount")}>
      <Price allowFontScaling price={wire.total(gameCard, quantity)} precision={2} style={styles.total} />
    </InfoRow>
    <View style={styles.note}>
      <Image source={ThemeManager.icons.gameCardsAlertTriangle()} style={styles.icon} />
      <Text allowFontScaling style={styles.noteText}>
        {I18n.t("gm_c_voucher_refund_info")}
      </Text>
    </View>
  </View>
);

/**
 * The bottom margin has to grow if the footer of the payment screen does, or the note on refunds
 * ends up hidden behind it. "noteText" takes the width the icon leaves, so that a long text wraps
 * inside the box.
 */
const styles = StyleSheet.create({
  card: {
    gap: 4,
    margin: "$edgeSpacing",
    // The foot of the screen lies over the end of the page.
    marginBottom: 170,
    padding: 16,
    borderRadius: 16,
    backgroundColor: "$whiteColor",
  },
  clip: { alignSelf: "center", width: 150, height: 47 },
  picture: { alignSelf: "center", width: 189, height: 189 },
  name: { marginVertical: 8, textAlign: "center", fontSize: 16, lineHeight: 24, fontWeight: "bold" },
  value: { fontSize: 14, lineHeight: 20 },
  line: { height: 1, marginVertical: 8, backgroundColor: "$borderColor" },
  total: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  note: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginTop: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
  icon: { width: 18, height: 18 },
  noteText: { flex: 1, fontSize: 13, lineHeight: 18 },
});
