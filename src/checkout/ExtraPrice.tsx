/*
 * Prints a surcharge with a plus sign, or the word for free where the amount is missing or 0.
 */
import type { StyleProp, TextStyle } from "react-native";
import { I18n } from "../i18n/I18n";
import { Price } from "../kit/Price";
import { Text } from "../kit/Text";
import { Marketplace } from "../marketplace/Marketplace";
import { StyleSheet } from "../theme/StyleSheet";
import { amountOf } from "../utils/amountOf";

/** What a way of delivery adds to the order. */
export const ExtraPrice = ({ price, style }: { price?: number; style?: StyleProp<TextStyle> }) =>
  amountOf(price) ? (
    <Text allowFontScaling style={[styles.price, style]}>
      +<Price allowFontScaling price={price} style={[styles.price, style]} />
    </Text>
  ) : (
    <Text allowFontScaling style={[styles.price, style, Marketplace.isDaily() ? styles.accent : styles.free]}>
      {I18n.t("free")}
    </Text>
  );

/**
 * One of the two colours is applied after the caller's style, so a caller cannot recolour the word
 * for free. Daily shops get the accent colour, others green.
 */
const styles = StyleSheet.create({
  price: { fontSize: 14, fontWeight: "bold" },
  free: { color: "$greenColor" },
  accent: { color: "$accentColor" },
});
