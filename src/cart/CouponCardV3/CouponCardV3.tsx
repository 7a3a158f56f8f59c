/*
 * Draws a coupon of the coupon centre with its icon, its action and a foldable list of hurdles.
 * Two facts steer it: whether the coupon is locked, and whether membership is what locks it. They
 * choose icon, label and whether the button works, and a press then leads either to the
 * subscription screen or to onCouponApply. The only local state is whether the hurdles are open;
 * presses on the action and openings of the list are tracked.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { TrayCoupon } from "../CartData";
import { flag, isForMembers, isLocked } from "../coupons";
import { Hurdle } from "./Hurdle";
import { styles } from "./styles";

export interface CouponCardV3Props {
  coupon: TrayCoupon;
  /** Counted from 1. */
  couponPosition: number;
  onCouponApply: (code: string) => void;
  showDiscountedProducts: (link: string, code: string) => void;
  /** That of the screen under the coupon centre. */
  parentNavigator: ScreenNavigator;
  /**
   * Called after the subscription screen is pushed, and not when a coupon is applied.
   */
  closeOverlayRef: () => void;
}

function iconOf(coupon: TrayCoupon) {
  const { lockBlack, discountGreenIcon2, cashbackIcon } = ThemeManager.icons;
  // The lock comes first, whatever the kind of promotion.
  if (isLocked(coupon)) return lockBlack();
  // Any promoType other than "discount", a missing one included, gets the cashback icon.
  return coupon.promoType === "discount" ? discountGreenIcon2() : cashbackIcon();
}

/**
 * Only the membership hurdle changes the label; a coupon locked for another reason keeps the usual
 * one on a disabled button.
 */
function ctaOf({ hasZarnOneHurdle, isZarnOneTrialUsed }: TrayCoupon): string {
  if (!hasZarnOneHurdle) return I18n.t("apply_common");
  return I18n.t(isZarnOneTrialUsed ? "daily_subscribe" : "try_free");
}

/** A coupon of the coupon centre, and what may still stand in its way. */
export function CouponCardV3(props: CouponCardV3Props) {
  const { coupon, couponPosition, onCouponApply, showDiscountedProducts, parentNavigator } = props;
  // Without a title the code takes its place as the headline, and the smaller line with the code
  // is left out so it doesn't appear twice.
  const { code = "", title, description, linkUrl, isApplied, hasZarnOneHurdle } = coupon;
  const [showHurdles, setShowHurdles] = useState(false);
  const hurdles = present(coupon.hurdles);
  const cta = ctaOf(coupon);
  // A coupon locked by membership stays pressable, because the press is the way to subscribe. One
  // locked by, say, a cart total at 40 percent is disabled until its state changes.
  const isDisabled = isLocked(coupon) && !hasZarnOneHurdle;
  // The part that both events share; each adds the position and its own fields.
  const tracked = {
    pn: "page_coupon_centre",
    id_coupon: coupon.idCoupon ?? 0,
    coupon_code: code,
    is_one_exclusive: flag(isForMembers(coupon)),
  };

  const press = () => {
    // Sent before the branch, so both outcomes are counted, along with the label the customer saw.
    AnalyticsZAT.track("page_coupon_centre_cta", {
      couponCentreCode: { ...tracked, cta, ix: couponPosition },
    });
    // Both conditions are needed: a members' coupon that is already unlocked is applied like the
    // others.
    if (isForMembers(coupon) && isLocked(coupon)) {
      // Pushed on the navigator of the screen below, since the coupon centre closes right after.
      // The push isn't awaited.
      void parentNavigator.push({ screen: "zarn.VIPSubscriptionScreen", passProps: { source: "/" } });
      props.closeOverlayRef();
    } else {
      onCouponApply(code);
    }
  };
  const toggleHurdles = () => {
    // showHurdles still holds the value before the press, so false means the list is about to
    // open; closing isn't tracked.
    if (!showHurdles) {
      AnalyticsZAT.track("page_coupon_centre_info_clicked", {
        couponCentreCode: { ...tracked, unlock_criteria: coupon.unlockCriteria || null, ix: couponPosition },
      });
    }
    setShowHurdles(!showHurdles);
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image source={iconOf(coupon)} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title || code}</Text>
          {title ? <Text style={styles.code}>{code}</Text> : null}
        </View>
        {isApplied ? (
          <View style={styles.applied}>
            <Image source={ThemeManager.icons.couponValid()} style={styles.validIcon} />
            <Text style={styles.appliedText}>{I18n.t("coupon_applied")}</Text>
          </View>
        ) : (
          <Button
            title={cta}
            accessibilityLabel={`${cta}: ${code}`}
            disabled={isDisabled}
            onPress={press}
            style={[styles.button, isDisabled && styles.disabled]}
            textStyle={[styles.buttonText, isDisabled && styles.disabledText]}
          />
        )}
      </View>
      {description ? <Text style={styles.description}>{description}</Text> : null}
      {hurdles.length > 0 || linkUrl ? (
        <View style={styles.links}>
          {hurdles.length > 0 ? (
            <Button
              title={I18n.t("coupon_hurdles")}
              accessibilityLabel={`${I18n.t("coupon_hurdles")}: ${code}`}
              accessibilityState={{ expanded: showHurdles }}
              onPress={toggleHurdles}
              renderBefore={() => (
                <Image source={ThemeManager.icons.infoBlueLarge()} style={styles.infoIcon} />
              )}
              style={styles.link}
              textStyle={styles.linkText}
            />
          ) : null}
          {linkUrl ? (
            <Button
              title={I18n.t("view_products")}
              accessibilityLabel={`${I18n.t("view_products")}: ${code}`}
              onPress={() => showDiscountedProducts(linkUrl, code)}
              style={styles.link}
              textStyle={styles.linkText}
            />
          ) : null}
        </View>
      ) : null}
      <Collapsible isCollapsed={!showHurdles}>
        <View style={styles.hurdles}>
          {hurdles.map((hurdle, index) => (
            <Hurdle key={index} {...hurdle} />
          ))}
        </View>
      </Collapsible>
    </View>
  );
}
