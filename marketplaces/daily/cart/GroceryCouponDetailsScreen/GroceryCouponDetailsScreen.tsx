/*
 * Shows one coupon on a sheet, with a button that applies it to the cart. The coupon comes in as a
 * screen parameter, so nothing is loaded here; the store is read only for whether a coupon is
 * being applied. Pressing the button goes through GroceryUtils.applyCoupon, whose callback closes
 * the sheet through the overlay's handle, the same way that Cancel does.
 */
import { useRef } from "react";
import { View } from "react-native";
import { formatDate } from "../../../../src/i18n/formatDate";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { GroceryPromotedCoupon } from "../../GroceryCartData";
import { GroceryUtils } from "../../GroceryUtils";
import { GroceryButton } from "../../ScreenFooter";

/**
 * What the opener has to pass besides the usual screen props.
 */
export interface GroceryCouponDetailsScreenProps extends ScreenProps {
  /**
   * The whole coupon, not just its code: the title, description and end date are drawn straight
   * from it.
   */
  couponData: GroceryPromotedCoupon;
}

/** What a coupon is good for, and until when. */
export function GroceryCouponDetailsScreen({ navigator, couponData }: GroceryCouponDetailsScreenProps) {
  // Without an `endDate` the line with the date is left out, so no empty date gets formatted.
  const { couponCode, title, description, endDate } = couponData;
  // Filled in by Overlay once it is mounted; both ways of closing go through it.
  const sheet = useRef<OverlayHandle>(null);
  // Does nothing once the sheet is gone, as when an answer comes after the customer has cancelled.
  // It takes no arguments, so as `onDone` it ignores the discount and closes for a refused coupon
  // too, whose error is kept with the cart. Closing doesn't call off a request that is under way.
  const close = () => sheet.current?.close();
  // The cart's own coupon field reads the same flag, so a coupon being applied from there also
  // shows this button as loading.
  const isLoading = useAppSelector(({ groceryCart }) => groceryCart.isCouponLoading);
  return (
    <Overlay ref={sheet} navigator={navigator} hideCloseButton accessibilityLabel={title}>
      {() => (
        <View style={styles.content}>
          <Touchable accessibilityLabel={undefined} onPress={close} style={styles.cancel}>
            <Text allowFontScaling style={styles.cancelText}>
              {I18n.t("common_cancel")}
            </Text>
          </Touchable>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling style={styles.description}>
            {description}
          </Text>
          <View style={styles.box}>
            <Image source={ThemeManager.icons.groceryCoupon()} style={styles.icon} />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.code}>
                {I18n.t("grocery_cart_coupon_subtitle", { couponCode })}
              </Text>
              {endDate ? (
                <Text numberOfLines={1} style={styles.date}>
                  {I18n.t("grocery_coupon_details_end_date", { endDate: formatDate(endDate, "DD MMM YYYY") })}
                </Text>
              ) : null}
            </View>
          </View>
          <GroceryButton
            title={I18n.t("grocery_coupon_screen_apply")}
            isLoading={isLoading}
            onPress={() => GroceryUtils.applyCoupon({ couponCode, onDone: close })}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The bottom padding adds 16 to the safe area, which keeps the button clear of the screen's lower
 * edge.
 */
const styles = StyleSheet.create({
  content: { gap: 14, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 16" },
  cancel: { alignSelf: "flex-end" },
  cancelText: { fontSize: 14, color: "$accentColor" },
  title: { fontSize: 22, fontWeight: "bold" },
  description: { fontSize: 15, lineHeight: 22, color: "$groceryShuttleGray" },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: "$groceryLightAccent",
  },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 2 },
  code: { fontSize: 14, fontWeight: "bold" },
  date: { fontSize: 13, color: "$steelColor" },
});
