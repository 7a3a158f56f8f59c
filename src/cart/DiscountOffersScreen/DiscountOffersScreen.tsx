/*
 * Shows the cart's raffles, coupons, bank offers and cashback message in one sheet, all read from
 * the store. The cards report presses back to the handlers here, which track the event and then
 * either dispatch or lead to another page and close. Applying a coupon does not close the sheet by
 * itself: the answer arrives in the store, and an effect closes the sheet once the coupon counts
 * as applied. Pages open on the parent's navigator, while the sheet is tied to its own.
 */
import { useEffect, useRef } from "react";
import { ScrollView } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ModuleHelper } from "../../cms/ModuleHelper";
import { I18n } from "../../i18n/I18n";
import { Loader } from "../../kit/Loader";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { CartActions } from "../CartActions";
import { CouponCardV2 } from "../CouponCardV2";
import { CouponCardV3 } from "../CouponCardV3";
import { getCouponStatus, showsNewerCoupons } from "../coupons";
import { RaffleCoupon } from "../RaffleCoupon";
import { BankOfferRow, CashbackCard } from "./BankOffers";
import { styles } from "./styles";

export interface DiscountOffersScreenProps extends ScreenProps {
  /** Opens a page of the catalog where the cart is. */
  showCatalogPage?: (link: string) => void;
  /** That of the cart. */
  parentNavigator?: ScreenNavigator;
}

const plx = "page_cart";

/** The coupon centre: all offers that the cart could be paid with. */
export function DiscountOffersScreen(props: DiscountOffersScreenProps) {
  // Without a parent, pages are pushed on the sheet's own navigator.
  const { navigator, parentNavigator = navigator, showCatalogPage } = props;
  const dispatch = useAppDispatch();
  const couponIsLoading = useAppSelector(({ cart }) => cart.couponIsLoading);
  const coupon = useAppSelector(({ cart }) => cart.coupon);
  const cartTotal = useAppSelector(({ cart }) => cart.invoice?.total) ?? 0;
  const couponTray = useAppSelector(({ cart }) => cart.couponTray);
  const cashbackMessage = useAppSelector(({ cart }) => cart.cobrandCashbackMessage);
  const isNewLook = useAppSelector(({ settings }) => showsNewerCoupons(settings.abTests));
  const { sheet, close } = useSheet();

  // A ref rather than state, as flipping it must not cause another render.
  const isOpening = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: any change is a reason to look at the coupon again
  useEffect(() => {
    // Effects also run after the first render, when a coupon applied earlier may already be there;
    // closing then would shut the sheet as it opens. So the first run only clears the flag. Later,
    // a cart going from no coupon to an accepted HELLO10 closes the sheet, while a refused BIG15
    // leaves it open for another try.
    if (!isOpening.current && getCouponStatus(coupon) === "applied") close();
    isOpening.current = false;
  }, [couponIsLoading, coupon, cartTotal, couponTray, cashbackMessage, isNewLook]);

  // Leaves the sheet open, since the code may still be refused; the effect above closes it on
  // success.
  const onCouponApply = (code: string) => {
    AnalyticsZAT.track("coupon_centre_taptoapply", { plx, code });
    dispatch(CartActions.applyCartCoupon(code, true));
  };
  // If no showCatalogPage was given, the press is still tracked and the sheet just closes.
  const showDiscountedProducts = (curl: string, code: string) => {
    AnalyticsZAT.track("coupon_centre_viewproducts", { plx, curl, code });
    showCatalogPage?.(curl);
    close();
  };
  const showTermsAndCondition = (curl: string) => {
    AnalyticsZAT.track("coupon_centre_banktnc", { plx, curl });
    showCatalogPage?.(curl);
    close();
  };
  // An empty link does nothing and keeps the sheet open.
  const handleHTMLUrl = (linkUrl: string) => {
    if (!linkUrl) return;
    ModuleHelper.handlePress({ item: {}, linkUrl, navigator: parentNavigator, canonicalUrl: "" });
    close();
  };

  const raffles = present(couponTray?.raffles);
  // One of these two lists is empty whatever the tray holds, so a coupon sent in both forms is not
  // offered twice.
  const olderCoupons = isNewLook ? [] : present(couponTray?.coupons);
  const coupons = isNewLook ? present(couponTray?.couponsV2) : [];
  const bankOffers = present(couponTray?.bankDiscounts);
  // What both kinds of coupon card need, spread into each of them below.
  const card = { onCouponApply, showDiscountedProducts };
  const heading = (key: string) => (
    <Text style={styles.heading} accessibilityRole="header">
      {I18n.t(key)}
    </Text>
  );
  // The coupon heading needs at least one raffle or coupon of the look in use: a tray with only
  // older coupons gets no such heading in the new look. A cashback message is enough for the bank
  // heading, even with no bank offers. Cards without a code fall back to their index as key. The
  // loader comes after the list so that its veil lies over the cards while a coupon request runs.
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("discount_offers_title")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text style={styles.title} accessibilityRole="header">
            {I18n.t("discount_offers_title")}
          </Text>
          <ScrollView style={styles.list} contentContainerStyle={styles.content}>
            {raffles.length + olderCoupons.length + coupons.length > 0 ? heading("coupon_offers") : null}
            {raffles.map((raffle, index) => (
              <RaffleCoupon
                key={`raffle ${raffle.code ?? index}`}
                raffleItem={raffle}
                cartTotal={cartTotal}
                navigator={parentNavigator}
                onCouponApply={onCouponApply}
                isCouponTrayCard
                closeOverlayRef={close}
              />
            ))}
            {olderCoupons.map((older, index) => (
              <CouponCardV2 key={`older ${older.code ?? index}`} coupon={older} {...card} />
            ))}
            {coupons.map((one, index) => (
              <CouponCardV3
                key={`coupon ${one.code ?? index}`}
                coupon={one}
                couponPosition={index + 1}
                parentNavigator={parentNavigator}
                closeOverlayRef={close}
                {...card}
              />
            ))}
            {bankOffers.length > 0 || cashbackMessage ? heading("bank_offers") : null}
            {bankOffers.map((offer, index) => (
              <BankOfferRow
                key={index}
                offer={offer}
                isNewLook={isNewLook}
                showTermsAndCondition={showTermsAndCondition}
              />
            ))}
            {cashbackMessage ? (
              <CashbackCard message={cashbackMessage} isNewLook={isNewLook} onLinkPress={handleHTMLUrl} />
            ) : null}
          </ScrollView>
          {couponIsLoading ? <Loader style={styles.veil} /> : null}
        </>
      )}
    </Overlay>
  );
}
