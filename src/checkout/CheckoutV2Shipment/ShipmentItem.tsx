/*
 * Shows one product of a shipment: its picture with a quantity badge, then brand, title, price and
 * notes. What the item lacks is left out rather than shown empty, apart from the title. The notes
 * on returns and on zuviraText share one small row layout.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import type { PictureSource } from "../../theme/Icons";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { toAmount } from "../../utils/toAmount";
import type { SessionItem } from "../CheckoutSessionData";
import { styles as shared } from "../styles";

/**
 * The text is held to a single line, so a long note is cut short and does not make the item
 * taller.
 */
const Note = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <View style={styles.note}>
    <Image source={icon} style={styles.icon} />
    <Text numberOfLines={1} style={[shared.note, shared.grow]}>
      {text}
    </Text>
  </View>
);

export function ShipmentItem({ item }: { item: SessionItem }) {
  // The default covers a missing quantity, which then counts as 1 and gets no badge. The badge
  // starts at two pieces, as "x 2".
  const { imageKey, quantity = 1, brand, title, unitPrice, isReturnable, zuviraText } = item;
  const { icons } = ThemeManager;
  // A unit price that toAmount turns into 0 is shown as the word for free; other prices go to
  // Price unchanged. The note on returns needs an explicit false, so an item that says nothing
  // about returns does not appear as not returnable.
  return (
    <View style={styles.item}>
      <View>
        <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
        {quantity > 1 ? <Text style={styles.badge}>x {quantity}</Text> : null}
      </View>
      <View style={[shared.grow, styles.words]}>
        {brand ? (
          <Text numberOfLines={1} style={shared.note}>
            {brand}
          </Text>
        ) : null}
        <Text numberOfLines={2} style={shared.text}>
          {title}
        </Text>
        {toAmount(unitPrice) === 0 ? (
          <Text style={[styles.price, styles.free]}>{I18n.t("free")}</Text>
        ) : (
          <Price price={unitPrice} style={styles.price} />
        )}
        {isReturnable === false ? (
          <Note icon={icons.returnability()} text={I18n.t("checkout_not_returnable")} />
        ) : null}
        {zuviraText ? <Note icon={icons.checkoutZuvira()} text={zuviraText} /> : null}
      </View>
    </View>
  );
}

/**
 * The badge sits on the picture's bottom corner at the end side, so it changes sides in
 * right-to-left layouts. Its clipping matters on iOS, where a Text does not round its background
 * without it.
 */
const styles = StyleSheet.create({
  item: { flexDirection: "row", gap: 12 },
  picture: { width: 56, height: 72 },
  badge: {
    position: "absolute",
    bottom: 0,
    end: 0,
    paddingHorizontal: 5,
    borderRadius: 8,
    fontSize: 12,
    fontWeight: "bold",
    overflow: "hidden",
    color: "$whiteColor",
    backgroundColor: "$charcoalGreyColor",
  },
  words: { justifyContent: "center", gap: 2 },
  price: { fontSize: 14, fontWeight: "bold" },
  free: { color: "$greenColor" },
  note: { flexDirection: "row", alignItems: "center", gap: 6 },
  icon: { width: 14, height: 14 },
});
