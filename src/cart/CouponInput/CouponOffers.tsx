/*
 * Draws a card with the first raffle from the tray and a button to the coupon centre, either of
 * which may be absent. A raffle's code is applied through the cart's own onApply. Opening the
 * centre tracks the click, then the coupons in the tray, and then shows the overlay.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { TrayCoupon } from "../CartData";
import { flag, isForMembers, isLocked } from "../coupons";
import { RaffleCoupon } from "../RaffleCoupon";
import type { CouponInputProps } from "./CouponInput";
import { styles } from "./styles";

/**
 * Describes a coupon for analytics by its place in the list, counted from 1: index 0 gives ix 1.
 * Missing or empty unlock criteria both become null.
 */
const asSeen = (coupon: TrayCoupon, index: number) => ({
  pn: "page_coupon_centre",
  id_coupon: coupon.idCoupon,
  coupon_code: coupon.code,
  is_one_exclusive: flag(isForMembers(coupon)),
  locked_status: flag(isLocked(coupon)),
  unlock_criteria: coupon.unlockCriteria || null,
  ix: index + 1,
});

/** What else the cart could be paid with: the first raffle, and the way to the coupon centre. */
export function CouponOffers(props: CouponInputProps) {
  const { coupon, couponTray, isLoading, onApply, showAvailableOffersButton, cartTotal, navigator } = props;
  const [raffle] = present(couponTray?.raffles);
  // Without this an empty card would be left standing, shadow and all.
  if (!raffle && !showAvailableOffersButton) return null;

  const openCouponCentre = () => {
    AnalyticsZAT.track("coupon_centre_click", { plx: "page_cart", code: coupon?.code });
    // Positions are counted in the list that present returns, not in the raw one from the tray.
    AnalyticsZAT.track("page_coupon_centre", {
      couponCentreList: present(couponTray?.couponsV2).map(asSeen),
    });
    void navigator.showOverlay({
      screen: "zarn.DiscountOffersOverlayScreen",
      passProps: {
        // Links from the overlay open on the navigator given to the cart's component, the same one
        // that is passed along as parentNavigator.
        showCatalogPage: (link) =>
          void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: link } }),
        parentNavigator: navigator,
      },
    });
  };
  const { discountBlueIcon, arrowRightBlue } = ThemeManager.icons;
  return (
    <View style={styles.card}>
      {raffle ? (
        <RaffleCoupon
          raffleItem={raffle}
          cartTotal={cartTotal}
          navigator={navigator}
          isLoading={isLoading}
          onCouponApply={onApply}
        />
      ) : null}
      {showAvailableOffersButton ? (
        <Touchable
          accessibilityLabel={undefined}
          onPress={openCouponCentre}
          style={[styles.offers, raffle && styles.underRaffle]}
        >
          <Image source={discountBlueIcon()} style={styles.offersIcon} />
          <Text style={styles.offersText}>
            {I18n.t(raffle ? "view_more_available_offers" : "view_available_offers")}
          </Text>
          <Image source={arrowRightBlue()} style={styles.offersArrow} />
        </Touchable>
      ) : null}
    </View>
  );
}
