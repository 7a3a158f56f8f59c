/*
 * Draws a bought gift card as a card with punched holes, split into an upper and a lower part. The
 * upper part holds the design, the reference number, the amount and the expiry date; the lower
 * part holds the receiver and, if there is a text to share, three buttons. The voucher neither
 * copies nor sends anything itself: a press hands the text to a callback of the page, and the one
 * for WhatsApp gets the picture's address as well.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { PunchHoleBorderCard } from "../../kit/PunchHoleBorderCard";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { GiftCardOrderItem } from "../GiftCardData";

interface Props {
  card: GiftCardOrderItem;
  onShareViaWhatsApp: (text: string, picture: string) => void;
  onCopy: (text: string) => void;
  onShare: (text: string) => void;
  /** Beneath everything. */
  children?: ReactNode;
}

interface RowProps {
  label: string;
  children: ReactNode;
}

/**
 * The value is cut after two lines, so a long e-mail address can't stretch the card without end.
 */
const Row = ({ label, children }: RowProps) => (
  <View>
    <Text allowFontScaling style={styles.label}>
      {label}
    </Text>
    <Text allowFontScaling numberOfLines={2} style={styles.value}>
      {children}
    </Text>
  </View>
);

/** One gift card that was bought, and the ways to pass it on. */
export function GiftCardVoucher(props: Props) {
  const { card, onShareViaWhatsApp, onCopy, onShare, children } = props;
  // Without details the text is empty, and the lower part then leaves out the line and the
  // buttons, so no callback is ever given an empty text.
  const { share_details: text = "", theme_details: theme } = card;
  // A card without a design passes "" to onShareViaWhatsApp too, so that callback has to cope with
  // a text that has no picture.
  const picture = theme?.image_url ?? "";
  const { giftCardsWhatsappShare, giftCardsCopyDetails, giftCardsShare } = ThemeManager.icons;
  const actions = [
    {
      title: I18n.t("gc_share_via"),
      icon: giftCardsWhatsappShare(),
      onPress: () => onShareViaWhatsApp(text, picture),
    },
    { title: I18n.t("gc_copy_details"), icon: giftCardsCopyDetails(), onPress: () => onCopy(text) },
    { title: I18n.t("share"), icon: giftCardsShare(), onPress: () => onShare(text) },
  ];
  const upper = () => (
    <View style={styles.upper}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.facts}>
        <Row label={I18n.t("gc_ref_no")}>{leftToRight(card.reference_nr)}</Row>
        <Row label={I18n.t("gc_amount_only")}>
          <Price allowFontScaling price={card.amount} style={styles.value} />
        </Row>
        <Row label={I18n.t("expiry")}>{formatDate(card.expiry_date)}</Row>
      </View>
    </View>
  );
  const lower = () => (
    <View style={styles.lower}>
      <Row label={I18n.t("gc_receiver_email_label")}>{card.receiver_email}</Row>
      {card.receiver_name ? <Row label={I18n.t("gc_receiver_name_label")}>{card.receiver_name}</Row> : null}
      {text ? (
        <>
          <View style={styles.line} />
          <View style={styles.actions}>
            {actions.map(({ title, icon, onPress }) => (
              <Touchable key={title} accessibilityLabel={title} onPress={onPress} style={styles.action}>
                <Image source={icon} style={styles.icon} />
                <Text allowFontScaling style={styles.actionText}>
                  {title}
                </Text>
              </Touchable>
            ))}
          </View>
        </>
      ) : null}
      {children}
    </View>
  );
  // The constant ground is declared further down. That works because this body runs when the card
  // is rendered, after the whole module has been evaluated; reading it at the top level above its
  // declaration would throw.
  return <PunchHoleBorderCard bgColor={ground} CardUpperComponent={upper} CardLowerComponent={lower} />;
}

/** Of the pages that show such cards: it is seen through their holes. */
export const ground = "#F3F4F8";

/**
 * The facts stand beside the picture as long as there is room and wrap beneath it otherwise. Their
 * basis grows with the text: at a scale of 1 the row needs 140 + 16 + 90 = 246, at a scale of 2 it
 * needs 140 + 16 + 180 = 336.
 */
const styles = StyleSheet.create({
  upper: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 8,
  },
  picture: { width: 140, height: 86, borderRadius: 6 },
  facts: { flexGrow: 1, flexShrink: 1, flexBasis: "90 * $textScale", gap: 8 },
  label: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
  value: { fontSize: 14, lineHeight: 20, fontWeight: "600" },
  lower: { gap: 10, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 20 },
  line: { height: 1, backgroundColor: "$borderColor" },
  actions: { flexDirection: "row", gap: 8 },
  action: { flex: 1, alignItems: "center", gap: 4, minHeight: 48 },
  icon: { width: 22, height: 22 },
  actionText: { textAlign: "center", fontSize: 12, lineHeight: 16, color: "$accentColor" },
});
