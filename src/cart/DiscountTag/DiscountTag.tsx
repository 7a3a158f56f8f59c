/*
 * Draws a product's coupon as a ticket, with its title and code on one line. Outside the cart it
 * may be followed by a button to the products the coupon is for; in the cart it gets an icon and a
 * tinted background instead. Without a title nothing is drawn.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { DiscountTagData } from "../CartData";

export interface DiscountTagProps {
  tag?: DiscountTagData;
  navigator?: ScreenNavigator;
  height: number;
  isCart?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The coupon that goes with a product, as a ticket. */
export function DiscountTag({ tag, navigator, height, isCart, style }: DiscountTagProps) {
  // The empty object lets a missing tag be taken apart like one without a title, and so end at the
  // next line.
  const { discountTagTitle, discountTagCode, discountCanonicalUrl } = tag ?? {};
  if (!discountTagTitle) return null;
  // The push result is dropped on purpose with void: nothing here waits for the page.
  const showProducts = () => {
    AnalyticsZAT.track("clickable_coupon_cart_view_products");
    void navigator?.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured: discountCanonicalUrl },
    });
  };
  // The notch is half the height, so a ticket 40 high gets 20. A missing code takes its dash with
  // it: "10% off" and "SAVE" give "10% off - SAVE", the title alone just "10% off". The button
  // needs both a link and a navigator, as either one missing would leave it with nowhere to go.
  return (
    <View style={[styles.row, style]}>
      <Ticket
        notch={height / 2}
        isDashed
        style={[styles.ticket, { minHeight: height }, isCart && styles.inCart]}
      >
        {isCart ? <Image source={ThemeManager.icons.discountGreenIcon()} style={styles.icon} /> : null}
        <Text style={styles.text} numberOfLines={1}>
          {[discountTagTitle, discountTagCode].filter(Boolean).join(" - ")}
        </Text>
      </Ticket>
      {!isCart && discountCanonicalUrl && navigator ? (
        <Button
          title={I18n.t("view_products")}
          onPress={showProducts}
          style={styles.link}
          textStyle={styles.linkText}
        />
      ) : null}
    </View>
  );
}

/**
 * In the text style the colour follows the spread, so it wins over any colour the semibold style
 * may bring.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12 },
  ticket: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 5, paddingHorizontal: 12 },
  inCart: { backgroundColor: "$lightGreenColor" },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1, fontSize: 14, ...ThemeManager.styles.semiboldTextStyle(), color: "$greenColor" },
  link: { minWidth: 0 },
  linkText: { color: "$accentColor" },
});
