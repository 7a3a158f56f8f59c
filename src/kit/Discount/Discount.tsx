/*
 * Renders a product's saving as a percentage, or nothing when the discount helper decides against
 * showing it. The decision and the number come from the same two prices, while the colours and the
 * corner radius depend on whether the marketplace is the daily one.
 */
import type { StyleProp, TextStyle } from "react-native";
import { PriceDiscountUtil } from "../../device/PriceDiscountUtil";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";

export interface DiscountProps {
  price: number;
  salePrice: number | null | undefined;
  fontSize?: number;
  hideOffText?: boolean;
  style?: StyleProp<TextStyle>;
}

/** How much less is paid, where it is worth saying. */
export function Discount({ price, salePrice, fontSize = 10, hideOffText, style }: DiscountProps) {
  if (!PriceDiscountUtil.shouldShowDiscount(price, salePrice)) return null;
  const percent = PriceDiscountUtil.getDiscountPercent(price, salePrice);
  // For a percent of 25, hideOffText gives "25%"; otherwise the number goes into the translated
  // "off" text.
  return (
    <Text style={[styles.tag, { fontSize }, style]}>
      {hideOffText ? `${percent}%` : I18n.t("off", { value: percent })}
    </Text>
  );
}

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 4,
    overflow: "hidden",
    color: () => (Marketplace.isDaily() ? "$whiteColor" : "$greenColor"),
    backgroundColor: () => (Marketplace.isDaily() ? "$fadedRedColor" : "$lightGreenColor"),
    borderRadius: () => (Marketplace.isDaily() ? 3 : 0),
  },
});
