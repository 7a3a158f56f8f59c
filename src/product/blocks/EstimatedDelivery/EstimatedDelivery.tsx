/*
 * Turns the selected offer into the block that says when it arrives. The daily marketplace gets
 * its own block; elsewhere the offer's flags choose between the riders' animated row and a plain
 * row with flag and text. Both of those rows share one set of text props built here. The page's
 * list reports through the ref when the block comes into view, which starts the riders' slide or
 * allows the tooltip for goods from abroad.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { Recommendation } from "../../../analytics/Recommendation";
import { I18n } from "../../../i18n/I18n";
import { HtmlView } from "../../../kit/HtmlView";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Tooltip, TooltipArrow } from "../../../kit/Tooltip";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { CountrySettings } from "../../../marketplace/settings";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { Timer } from "../../../utils/Timer";
import { cityNameOf } from "../../cityNameOf";
import type { OfferData, ProductData } from "../../ProductDetailData";
import { DeliveryText, type DeliveryTextProps } from "../DeliveryText";
import { DailyDelivery } from "./DailyDelivery";
import { DartexEstimate } from "./DartexEstimate";

export interface EstimatedDeliveryProps {
  /** Told by the page's list when the block comes into view. */
  ref?: Ref<ViewableRow>;
  offer?: OfferData;
  product: ProductData;
  country: CountrySettings;
  /**
   * Used only in the daily marketplace; elsewhere DeliveryText reads membership from the store.
   */
  isDailyVip?: boolean;
  /** The page shows the members' delivery as the child. */
  showVipPreference?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * The daily block always shows them; elsewhere they appear only together with showVipPreference.
   */
  children?: ReactNode;
}

/** When the selected offer arrives. For another offer it needs another key. */
export function EstimatedDelivery(props: EstimatedDeliveryProps) {
  const { ref, offer, product, country, isDailyVip, showVipPreference, style, children } = props;
  // Lasts as long as the mount, as does the riders' one-time slide. A new key for a new offer
  // resets both.
  const [isViewable, setViewable] = useState(false);
  // Hands the state setter to the list as its callback. The empty dependencies keep the handle the
  // same between renders, and both hooks stand before the early return so that they run even
  // without an offer.
  useImperativeHandle(ref, () => ({ onViewableChanged: setViewable }), []);
  // An offer without any fields counts as none.
  if (!offer || Object.keys(offer).length === 0) return null;

  const { flags, estimated_delivery: estimate, estimated_delivery_expires: expires } = offer;
  // Worked out once for each render and used by both branches: as the time left in the daily block
  // and as the deadline of the text.
  const timeDiff = new Timer(expires ?? "").calculateTimeDifference();
  if (Marketplace.isDaily()) {
    return (
      <DailyDelivery offer={offer} timeLeft={timeDiff} isVip={isDailyVip}>
        {children}
      </DailyDelivery>
    );
  }

  const isDartex = ProductFlag.isDartex(flags);
  // Without an estimate there are no text props, yet the block still appears: the riders' label
  // stands alone, or the flag does. The flags are translated here, so DeliveryText needs to know
  // nothing about them; inPdp is fixed because this block belongs to the product's page.
  const text: DeliveryTextProps | undefined = estimate
    ? {
        estimated_delivery: estimate,
        cityName: cityNameOf(country, product),
        timeDiff,
        isPreOrder: ProductFlag.isPreOrder(flags),
        isExpress: ProductFlag.isFbz(flags),
        inPdp: true,
        delivery_icon: offer.delivery_icon,
        showVipPreference,
        isDartex,
      }
    : undefined;
  // The riders' row has its own label and therefore draws no ProductFlag. In the other row the
  // tooltip also waits for isViewable, so its impression isn't tracked while the block is out of
  // sight.
  return (
    <View style={[styles.container, style]}>
      {isDartex ? (
        <DartexEstimate text={text} isViewable={isViewable} />
      ) : (
        <View style={styles.row}>
          {isViewable && ProductFlag.isGlobal(flags) ? <GlobalTooltip /> : null}
          <ProductFlag flags={flags} isBig />
          {text ? <DeliveryText {...text} style={styles.text} /> : null}
        </View>
      )}
      {showVipPreference ? children : null}
    </View>
  );
}

/** What it means that goods come from abroad. */
const GlobalTooltip = () => (
  <Tooltip
    name="PdpGlobalItem"
    onShow={() =>
      AnalyticsZAT.track("global_store_tooltip_impression", { pn: Recommendation.EVENTS.PAGE_DETAIL })
    }
    style={styles.tooltip}
  >
    <HtmlView
      value={I18n.t("pdp_global_tool_tip_text")}
      nodeComponentProps={{ allowFontScaling: false }}
      stylesheet={tooltipText}
    />
    <TooltipArrow position="bottomLeft" />
  </Tooltip>
);

const tooltipText = StyleSheet.create({
  p: {
    ...ThemeManager.styles.semiboldTextStyle(),
    fontSize: 14,
    textAlign: "center",
    color: "$whiteColor",
  },
});

/**
 * The tooltip sits on top of the row, its bottom edge at the row's upper edge, and the zIndex
 * lifts it over its neighbours. Its right offset is a function, so the reading direction is asked
 * when that is called and not when the module loads.
 */
const styles = StyleSheet.create({
  container: { paddingTop: 16, paddingHorizontal: "$edgeSpacing", gap: 8 },
  row: { zIndex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flex: 1 },
  tooltip: { position: "absolute", zIndex: 1, bottom: "100%", right: () => (I18n.isRTL() ? 70 : 50) },
});
