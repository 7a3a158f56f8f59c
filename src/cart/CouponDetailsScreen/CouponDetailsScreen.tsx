/*
 * Shows one product coupon in a sheet: its title, its code with a copy button, a way to the
 * products and the messages on how to use it. What it draws comes from couponData, and two
 * callbacks tell the caller that the code was copied or that the products are wanted. The one
 * state it keeps itself is whether the code has been copied. Closing goes through the handle from
 * useSheet, whose other half is spread into the Overlay.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import type { ScreenProps } from "../../navigation/screens";
import type { ProductCouponTag } from "../../product/ProductDetailData";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";

export interface CouponDetailsScreenProps extends ScreenProps {
  couponData: ProductCouponTag;
  /** The product that the customer found it on. */
  productData: { sku?: string; sku_config?: string; offer_code?: string };
  /**
   * Gets the coupon's discount_canonical_url, after the sheet has been asked to close.
   */
  showTagProducts: (link?: string) => void;
  /**
   * Called on each press of the copy button, so a second press reports a second copy.
   */
  onCopyCode: () => void;
}

/** A coupon that a product can be bought with, and how to use it. */
export function CouponDetailsScreen(props: CouponDetailsScreenProps) {
  const { navigator, couponData, showTagProducts, onCopyCode } = props;
  const { discount_tag_title, discount_tag_code: code, discount_canonical_url: link } = couponData;
  const { sheet, close } = useSheet();
  // Nothing sets it back to false: the button keeps its "copied" title for as long as the screen
  // stays mounted, though it goes on copying.
  const [isCopied, setCopied] = useState(false);
  const { icons } = ThemeManager;
  const copy = () => {
    // The button that leads here is drawn only for a code that isn't empty; the fallback just
    // keeps the argument a string.
    platform.clipboard.setString(code ?? "");
    setCopied(true);
    onCopyCode();
  };
  const showProducts = () => {
    // The sheet is asked to close before the caller hears of the link, so the caller needn't close
    // it on its own.
    close();
    showTagProducts(link);
  };
  // The general hint leads the messages, so there is one row even for a coupon that brings none;
  // two messages make three rows. Each row is keyed by its text, so the messages have to differ
  // from each other.
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("coupon_details_title")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.heading} accessibilityRole="header">
            {I18n.t("coupon_details_title")}
          </Text>
          <HtmlView value={discount_tag_title} stylesheet={{ p: styles.title }} />
          {code ? (
            <View style={styles.row}>
              <Ticket notch={16} isDashed style={styles.ticket}>
                <Image source={icons.discountGreenIcon()} style={styles.icon} />
                <Text style={styles.code}>{code}</Text>
              </Ticket>
              <Button
                title={I18n.t(isCopied ? "coupon_copied" : "coupon_copy")}
                onPress={copy}
                renderBefore={() => <Image source={icons.copyIcon()} style={styles.copyIcon} />}
                style={styles.copy}
                textStyle={styles.action}
              />
            </View>
          ) : null}
          {link ? (
            <Button
              title={I18n.t("coupon_products")}
              onPress={showProducts}
              style={styles.link}
              textStyle={styles.action}
            />
          ) : null}
          <View style={styles.messages}>
            {[I18n.t("coupon_how_to_use"), ...present(couponData.discount_messages)].map((message) => (
              <View key={message} style={styles.row}>
                <Image source={icons.tickInsideCircle()} style={styles.icon} />
                <Text style={styles.message}>{message}</Text>
              </View>
            ))}
          </View>
        </ScrollView>
      )}
    </Overlay>
  );
}

/**
 * The sheet takes at most 95% of the screen: 760 on a screen 800 high. Longer content scrolls in
 * the ScrollView inside it.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.95 * $screenHeight",
    // As a function it leaves SafeArea unasked until the style sheet calls it. Where no safe area
    // is required the padding is 0.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 0),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  content: { padding: "$edgeSpacing", paddingTop: 20, gap: 14 },
  heading: { fontSize: 16, fontWeight: "bold" },
  title: { fontSize: 20, fontWeight: "bold", color: "$charcoalGreyColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  ticket: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 18,
    backgroundColor: "#EFF9EC",
  },
  icon: { width: 18, height: 18 },
  code: { flexShrink: 1, fontSize: 15, fontWeight: "bold", color: "$greenColor" },
  copy: { minHeight: 44, flexDirection: "row", gap: 6, paddingHorizontal: 6 },
  copyIcon: { width: 18, height: 18, tintColor: "$accentColor" },
  action: { fontSize: 14, ...ThemeManager.styles.semiboldTextStyle(), color: "$accentColor" },
  link: { alignSelf: "flex-start", minHeight: 32 },
  messages: { gap: 10, paddingTop: 14, borderTopWidth: 1, borderColor: "$borderColor" },
  message: { flex: 1, color: "$darkGrayColor" },
});
