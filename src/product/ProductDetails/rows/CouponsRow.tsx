/*
 * Puts together what is offered on top of the product: the `Zuvira` control, the coupon tickets
 * and the freebies. News of visibility comes in through the ref and goes down to the list as
 * `isTrackable`. A press on a ticket goes the other way, to a report and then to an overlay with
 * the details, which gets callbacks for opening the coupon's link and for saying that the code was
 * copied.
 */
import { memo, type Ref, useImperativeHandle, useState } from "react";
import { View } from "react-native";
import { Zuvira } from "../../../cart/Zuvira";
import { I18n } from "../../../i18n/I18n";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import { Marketplace } from "../../../marketplace/Marketplace";
import { useAppSelector } from "../../../store/AppHooks";
import { Freebie } from "../../Freebie";
import type { ProductCouponTag } from "../../ProductDetailData";
import type { ProductPage } from "../page";
import type { PageReports } from "../usePageReports";
import { CouponList } from "./CouponList";

interface Props {
  ref: Ref<ViewableRow>;
  page: ProductPage;
  reports: PageReports;
  onToggleZuvira: (isSelected: boolean) => void;
  /** Says something over the page. */
  say: (message: string) => void;
}

/** The coupon's sheet leaves before the page that it leads to comes. */
const untilTheSheetHasLeft = 300;

/** What makes the offer better: coupons, and what comes with it. */
export const CouponsRow = memo(function CouponsRow({ ref, page, reports, onToggleZuvira, say }: Props) {
  const { product, offer, terms, navigator } = page;
  const [isTrackable, setTrackable] = useState(false);
  // Answers to tracking only; a caller has to treat `onViewableChanged` as optional, as `CmsGroup`
  // does. The state setter never changes, so the handle is made once.
  useImperativeHandle(ref, () => ({ onTrackingChange: setTrackable }), []);
  const item = useAppSelector(({ cart }) => cart.itemsMap[offer?.offer_code ?? ""]);

  // Without a link no timer is started and no screen is pushed.
  const showTagProducts = (link: string | undefined, delay: number) => {
    if (!link) return;
    const open = () =>
      void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: link } });
    setTimeout(open, delay);
  };
  const showCouponDetails = (couponData: ProductCouponTag) => {
    // Comes before the overlay is asked for, so the click is reported whether or not the overlay
    // appears.
    reports.trackCouponClick(couponData);
    void navigator.showOverlay({
      screen: "zarn.CouponDetailsOverlayScreen",
      passProps: {
        couponData,
        productData: { sku: product.sku, sku_config: offer?.sku_config, offer_code: offer?.offer_code },
        // Fixes the delay of 300 milliseconds here, so the overlay passes nothing but the link.
        showTagProducts: (link?: string) => showTagProducts(link, untilTheSheetHasLeft),
        onCopyCode: () => say(I18n.t("coupon_code_copied")),
      },
    });
  };

  return (
    <View>
      <Zuvira
        inPdp={Marketplace.isZarn()}
        pdpMessage={terms.zuvira_message}
        pdpZuviraState={page.isZuviraSelected}
        onToggleZuvira={onToggleZuvira}
        offerCode={offer?.offer_code}
        item={item}
      />
      {offer?.discount_tags?.length ? (
        <CouponList
          coupons={offer.discount_tags}
          isTrackable={isTrackable}
          onTrackingChange={reports.trackCouponImpression}
          onPress={showCouponDetails}
        />
      ) : null}
      {offer ? <Freebie zarnFreebies={offer.freebies} navigator={navigator} /> : null}
    </View>
  );
});
