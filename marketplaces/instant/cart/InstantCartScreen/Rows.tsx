/*
 * Draws the rows for coupons and gifting, which share one pressable frame with an icon, texts and
 * an arrow. Each takes its content from the store and vanishes when the server sends nothing for
 * it, an empty object included. A press opens a screen of its own; what happens to a coupon there
 * comes back through callbacks, the first of which is the cart screen's onChange.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface RowProps {
  icon?: string;
  onPress: () => void;
  /**
   * Stops the press but leaves the row in sight.
   */
  disabled?: boolean;
  isSelected?: boolean;
  children: ReactNode;
}

/** Leads to something that the cart may have as well. */
const Row = ({ icon, onPress, disabled, isSelected, children }: RowProps) => (
  <Touchable
    accessibilityLabel={undefined}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, isSelected && styles.selected]}
  >
    {icon ? <StaticImage url={icon} width={28} /> : null}
    <View style={styles.texts}>{children}</View>
    <Image source={ThemeManager.icons.instantArrowGrayLarge()} style={styles.arrow} />
  </Touchable>
);

interface CouponRowProps {
  navigator: ScreenNavigator;
  /** The cart costs something else now. */
  onChange: () => void;
}

/**
 * The subtitle's colour from the server goes after the row's own style, so it wins where there is
 * one and the default grey stays where there isn't.
 */
export function CouponRow({ navigator, onChange }: CouponRowProps) {
  const coupon = useAppSelector(({ instantCart }) => instantCart.cartData.couponComponent);
  // Lies beside cartData in the store and not within it, so it may be there or missing
  // independently of the coupon component.
  const nudge = useAppSelector(({ instantCart }) => instantCart.cartCouponNudge);
  // Covers undefined, null and {} alike. The hooks are above it, so their number stays the same
  // when the row comes or goes.
  if (Object.keys(coupon ?? {}).length === 0) return null;
  const { title, subtitle, icon, subtitleColor, selectedCoupon } = coupon ?? {};
  // The guard against a second overlay is made anew at each press, around the navigator of the
  // cart screen.
  const open = () => {
    AnalyticsZAT.track("tap_coupon");
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantCouponsScreen",
      passProps: {
        onCouponActionSuccess: onChange,
        // The visibility is asked when the answer arrives, not when the overlay opens, since the
        // customer may have moved on in between.
        onCouponAppliedSuccess: (report) => {
          // Who has left before the answer came may be in another shop.
          if (!navigator.screenIsCurrentlyVisible()) return;
          // Goes through navigator directly, as this overlay follows from the coupons one. The
          // report is passed on unchanged as its props.
          void navigator.showOverlay({ screen: "zarn.InstantCouponSuccessScreen", passProps: report });
        },
      },
    });
  };
  // The nudge shows while no coupon is selected. Each of its colours is optional by itself: with a
  // background but no text colour, the text keeps the green of the style.
  const { cartNudgeText, cartNudgeBgColor, cartNudgeTextColor } = nudge ?? {};
  return (
    <Row icon={icon} onPress={open}>
      <View style={styles.line}>
        <HtmlView value={title} stylesheet={{ p: styles.title }} />
        {cartNudgeText && !selectedCoupon ? (
          <Text
            style={[
              styles.nudge,
              cartNudgeBgColor ? { backgroundColor: cartNudgeBgColor } : null,
              cartNudgeTextColor ? { color: cartNudgeTextColor } : null,
            ]}
          >
            {cartNudgeText}
          </Text>
        ) : null}
      </View>
      <HtmlView
        value={subtitle}
        stylesheet={{ p: [styles.text, subtitleColor ? { color: subtitleColor } : null] }}
      />
    </Row>
  );
}

export function GiftingRow({ navigator }: { navigator: ScreenNavigator }) {
  const gifting = useAppSelector(({ instantCart }) => instantCart.cartData.giftingComponent);
  // The row's looks come from giftingComponent, but what the gifting screen needs comes from here.
  // If just the first is there, the row is drawn but can't be pressed.
  const giftingPage = useAppSelector(({ instantCart }) => instantCart.cartData.giftingPage);
  if (Object.keys(gifting ?? {}).length === 0) return null;
  const { title, subtitle, feeText, icon, isSelected } = gifting ?? {};
  // isSelected doubles as isUpdating: a cart that already has gifting opens the screen to change
  // it, not to add it.
  const open = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.InstantGiftingScreen",
      passProps: { giftingPage, isUpdating: isSelected },
    });
  return (
    <Row
      icon={icon}
      onPress={open}
      disabled={Object.keys(giftingPage ?? {}).length === 0}
      isSelected={isSelected}
    >
      <View style={styles.line}>
        <Text allowFontScaling style={[styles.title, styles.grow, isSelected && styles.selectedText]}>
          {title}
        </Text>
        <Text style={styles.text}>{feeText}</Text>
      </View>
      <Text allowFontScaling style={[styles.text, isSelected && styles.selectedText]}>
        {subtitle}
      </Text>
    </Row>
  );
}

/**
 * The selected styles come last in their arrays, so their colours override those of row, title and
 * text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: 8,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  selected: { backgroundColor: "$instantFadedBlueColor" },
  texts: { flex: 1, gap: 3 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  grow: { flexGrow: 1 },
  title: { fontSize: 15, fontWeight: "600", color: "$instantCTAColor" },
  selectedText: { color: "$instantPrimaryColor" },
  text: { fontSize: 14, color: "$instantGrayColor" },
  nudge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    fontSize: 12,
    fontWeight: "600",
    borderRadius: 10,
    color: "$instantGreenColor",
    backgroundColor: "$instantLightGrayColor",
  },
  arrow: { width: 18, height: 18 },
});
