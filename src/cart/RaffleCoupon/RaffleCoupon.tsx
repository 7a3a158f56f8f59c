/*
 * Shows one draw with its code, its progress and a button to enter it. The percentage is read once
 * and serves both the progress track and the lock on the button. Entering and opening the terms
 * are each tracked before they happen. The card keeps no state: whether the draw is applied or
 * loading comes from the props, so the owner has to pass new ones after `onCouponApply`.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { amountOf } from "../../utils/amountOf";
import type { RaffleItem } from "../CartData";
import { CouponCode } from "../CouponCode";
import { flag } from "../coupons";
import { RaffleProgress } from "./RaffleProgress";
import { styles } from "./styles";

/**
 * The same card serves the cart and the coupon centre. `isCouponTrayCard` changes its style, the
 * page named when the terms are opened, and whether an overlay is closed first.
 */
export interface RaffleCouponProps {
  raffleItem: RaffleItem;
  cartTotal: number;
  navigator?: ScreenNavigator;
  onCouponApply: (code: string) => void;
  /** In the cart: a coupon is being applied or removed. */
  isLoading?: boolean;
  /** Among the offers of the coupon centre, which leaves before the terms come. */
  isCouponTrayCard?: boolean;
  /**
   * Used only together with `isCouponTrayCard`, just before the terms are pushed.
   */
  closeOverlayRef?: () => void;
}

/** A draw that the customer may enter with a large enough cart. */
export function RaffleCoupon(props: RaffleCouponProps) {
  const { raffleItem, cartTotal, navigator, onCouponApply, isLoading, isCouponTrayCard } = props;
  const { idCoupon, code = "", tncUrl, logoUrl, headerMessage, summaryMessage, isApplied } = raffleItem;
  // The record may hold a number, a text such as "100", or nothing. It has to be a number here
  // because the comparison below is strict, and "100" === 100 is false.
  const percentage = amountOf(raffleItem.progressBar?.percentage);
  // Only a full 100 opens the draw; 99 leaves it locked.
  const isUnlocked = percentage === 100;
  // The same words stand on the button and go into the tracking of the terms, so the two agree.
  const cta = I18n.t(isApplied ? "raffle_applied" : "enter_raffle");

  const enter = () => {
    AnalyticsZAT.track("raffle_apply_coupon", {
      raffleCode: {
        pn: "page_coupon_centre",
        id_coupon: idCoupon,
        coupon_code: code,
        cart_value: cartTotal,
      },
    });
    // This only reports the code. The button changes to its applied words when `raffleItem` comes
    // back with `isApplied` set.
    onCouponApply(code);
  };
  const showTerms = () => {
    AnalyticsZAT.track("raffle_learn_more_clicked", {
      raffleCode: {
        pn: isCouponTrayCard ? "page_coupon_centre" : "page_cart",
        id_coupon: idCoupon,
        coupon_code: code,
        locked_status: flag(!isUnlocked),
        unlock_criteria: raffleItem.unlockCriteria,
        cta,
      },
    });
    // The overlay is told to close before the page is pushed, so that the terms are not hidden
    // beneath it. In the cart there is nothing to close.
    if (isCouponTrayCard) props.closeOverlayRef?.();
    // Without a navigator the press is still tracked, but no page opens.
    void navigator?.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: tncUrl } });
  };
  // A locked draw and an applied one both disable the button, and the words tell them apart: a
  // locked one still invites the customer to enter, while an applied one says so.
  const isDisabled = !isUnlocked || isApplied;
  return (
    <View style={[styles.card, isCouponTrayCard && styles.trayCard]}>
      <View style={styles.row}>
        <Image source={logoUrl} resizeMode="contain" style={styles.logo} />
        <View style={styles.header}>
          <HtmlView value={headerMessage} stylesheet={{ p: styles.title, b: styles.titleBold }} />
          <CouponCode code={code} />
        </View>
      </View>
      <RaffleProgress raffleItem={raffleItem} percentage={percentage} />
      <View style={styles.foot}>
        {summaryMessage ? (
          <View style={styles.pill}>
            <Text style={styles.pillText}>{summaryMessage}</Text>
          </View>
        ) : null}
        {tncUrl ? (
          <Button
            title={I18n.t("learn_more")}
            onPress={showTerms}
            style={styles.pill}
            textStyle={styles.terms}
          />
        ) : null}
      </View>
      <Button
        title={cta}
        isLoading={isLoading}
        disabled={isDisabled}
        onPress={enter}
        loaderColor="white"
        style={[styles.button, isDisabled && styles.disabled]}
        textStyle={styles.buttonText}
      />
    </View>
  );
}
