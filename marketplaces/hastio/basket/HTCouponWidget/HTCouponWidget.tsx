/*
 * Keeps the text of the coupon field and passes the rest through to it. The text starts as the
 * basket's code and follows it when that changes; in between, the customer's typing stands.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { type CouponFieldProps, HTCouponTextInput } from "./HTCouponTextInput";

type HTCouponWidgetProps = Pick<
  CouponFieldProps,
  "couponInfo" | "applyCoupon" | "removeCoupon" | "isLoading"
>;

/** Where the customer types a coupon for the basket. */
export function HTCouponWidget({ couponInfo, removeCoupon, ...rest }: HTCouponWidgetProps) {
  // No coupon counts as the empty code, so removing one also empties the field.
  const { code = "" } = couponInfo;
  // "held" is the basket's code at the time of typing. If it was "" and "AB" gets applied, the two
  // differ, and the text is reset during render, before the old one can be seen.
  const [{ held, typed = "" }, setText] = useState<{ held: string; typed?: string }>({
    held: code,
    typed: code,
  });
  // Another code in the basket takes the place of what was typed.
  if (held !== code) setText({ held: code, typed: code });

  // Emptying the field removes an attached coupon without a press of the button.
  const change = (text?: string) => {
    setText({ held: code, typed: text });
    if (!text && code) removeCoupon();
  };
  return (
    <>
      <View style={styles.section}>
        <Text style={styles.title}>{I18n.t("ht_basket_have_coupon_code")}</Text>
        <HTCouponTextInput
          {...rest}
          couponInfo={couponInfo}
          removeCoupon={removeCoupon}
          couponCode={typed}
          onCouponCodeChange={change}
          placeholderText={I18n.t("ht_basket_referral_placeholder")}
        />
      </View>
      <HTComponentDivider />
    </>
  );
}

const styles = StyleSheet.create({
  section: { padding: HTSpacing.level8, gap: HTSpacing.level5 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
});
