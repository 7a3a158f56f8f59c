/*
 * Shows a horizontal row of banners, each with a stepper that puts its product or bundle into the
 * cart. The row settles which of the two a banner sells before handing it on, and the cart and its
 * events both follow that choice. Pressing the picture opens the banner's link, if it has one,
 * apart from the stepper. Impressions come from the list's visibility changes and from an effect
 * for the first two banners, and both go through the same check, so a banner isn't reported twice.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { Analytics } from "../../../src/analytics/Analytics";
import { AnalyticsAds } from "../../../src/analytics/AnalyticsAds";
import { AnalyticsBraze } from "../../../src/analytics/AnalyticsBraze";
import { AnalyticsHelper } from "../../../src/analytics/AnalyticsHelper";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { CmsBanner } from "../../../src/cms/banners/CmsBanner";
import type { Frame } from "../../../src/cms/CmsPage";
import { ModuleHelper } from "../../../src/cms/ModuleHelper";
import { EmptyRow } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { About, Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { InstantQuantitySelectorTicker } from "../cart/InstantQuantitySelectorTicker";
import { useCartQuantity } from "../cart/useCartQuantity";

interface CartBanner extends CmsBanner {
  /** What it sells: a product, or a bundle. */
  sku?: string;
  /**
   * Goes before `sku` wherever both are set, for the cart as well as for events.
   */
  bundle_code?: string;
  /** Of the banner itself, for events. */
  code?: string;
  /**
   * The most that the stepper is given as its limit; 15 where the banner names none.
   */
  maxQty?: number;
}

export interface CartBannerRow extends Frame {
  banners?: readonly CartBanner[];
  ctaBgColor?: string;
  ctaColor?: string;
  ctaText?: string;
}

/**
 * Stands after each banner, so it counts in the width of a list item and is taken off the padding
 * at the row's end.
 */
const GAP = 12;

/** The events of a product's and of a bundle's way into the cart and out of it. */
function eventsOf({ sku, bundle_code, code }: CartBanner, { parentContext }: ModuleInputs) {
  // Has to choose in the same way as the goods handed to `useCartQuantity`, or events would name
  // something else than what went into the cart.
  const goods = bundle_code ? { bc: bundle_code } : { sku };
  const plx = parentContext?.plx;
  return {
    onAdd(q: number) {
      // Read when something is added and not when the handlers are made, so it is the hit id of
      // that moment.
      const phid = parentContext?.previousHitId ?? "";
      AnalyticsZAT.track("add_to_cart", { plx, ...goods, q, aid: code, phid });
      // Braze hears of single products only, as its event carries a `skuConfig` and a bundle has
      // none to give.
      if (sku && !bundle_code) AnalyticsBraze.track("add_to_cart", { skuConfig: sku, quantity: q });
    },
    onRemove() {
      AnalyticsZAT.track("remove_from_cart", { plx, ...goods });
      if (sku && !bundle_code) AnalyticsBraze.track("remove_from_cart", { skuConfig: sku });
    },
  };
}

interface BannerProps {
  banner: CartBanner;
  width: number;
  ctaProps: Pick<CartBannerRow, "ctaBgColor" | "ctaColor" | "ctaText">;
  inputs: ModuleInputs;
}

function InstantATCBannerModule({ banner, width, ctaProps, inputs }: BannerProps) {
  // `ratio` is the height in percent of the width: at 66, a banner 240 wide is 158.4 high.
  const { imageUrl, linkUrl, clickUrls, titleText, ratio = 66, sku = "", bundle_code, maxQty = 15 } = banner;
  // Turns true when the picture has loaded; the stepper lies over the picture and waits for that.
  const [isDrawn, setDrawn] = useState(false);
  const stepper = useCartQuantity({
    goods: bundle_code ? { bundleCode: bundle_code } : { sku },
    most: maxQty,
    ...eventsOf(banner, inputs),
  });
  // The click is counted before the press is handled, which may lead away from this page.
  const open = () => {
    AnalyticsAds.trackClick(clickUrls);
    const { navigator, canonicalUrl } = inputs;
    ModuleHelper.handlePress({ item: banner, linkUrl, navigator, canonicalUrl });
  };
  const name = banner.altText || titleText;
  // With a link the Touchable around it carries the name, so the picture has none of its own and
  // the name isn't given twice.
  const picture = (
    <Image
      accessibilityLabel={linkUrl ? undefined : name}
      source={imageUrl ?? undefined}
      resizeMode="contain"
      onLoad={() => setDrawn(true)}
      style={{ width, height: (width * ratio) / 100 }}
    />
  );
  return (
    <View style={{ width, marginEnd: GAP }}>
      {linkUrl ? (
        <Touchable accessibilityLabel={name || I18n.t("banner_offer")} onPress={open} activeOpacity={0.8}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      {isDrawn ? (
        <About value={name}>
          <InstantQuantitySelectorTicker
            stepper={stepper}
            isATCBanner
            size={28}
            ctaProps={ctaProps}
            style={styles.stepper}
          />
        </About>
      ) : null}
    </View>
  );
}

/** Where a banner names both a product and a bundle, its row's type says which of them it sells. */
const goodsOf = (banner: CartBanner, type?: string): CartBanner =>
  type === "bannerCarouselATC" && banner.sku ? { ...banner, bundle_code: undefined } : banner;

/** Banners that sell: what they show goes into the cart without another page. */
export function InstantATCBannerSliderModule(inputs: ModuleInputs) {
  const { item, isViewable, canonicalUrl, analytics } = inputs;
  const { banners = [], ctaBgColor, ctaColor, ctaText }: CartBannerRow = item;
  const place = useKeptPlace(item);
  const trackImpression = (isVisible: boolean, index: number) => {
    const banner = banners[index];
    // Being visible within the list isn't enough, as the whole row may still be out of sight.
    // Banners without any "gapt" have nothing to report.
    if (!isViewable || !isVisible || AnalyticsHelper.searchFlattenDeep(banner, "gapt").length === 0) return;
    // Asked last, when nothing else stands in the way of the report. The key holds the index, so
    // each place in the row counts by itself.
    if (!isFirstTime(item, `banner ${index}`)) return;
    Analytics.trackGapt({ type: "impression", data: banner, fromUrl: canonicalUrl, analytics });
  };
  // The first ones are in sight as soon as the row is.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the row comes into sight
  useEffect(() => {
    // The same two that `initialVisibleItems` counts. While the row is out of sight these calls
    // end at the first check.
    for (const index of [0, 1]) trackImpression(true, index);
  }, [isViewable, item]);

  // Stands below the hooks, which have to run for an empty row too.
  if (banners.length === 0) return <EmptyRow />;
  // Leaves part of the next banner in view: on a screen 375 wide a banner takes 240, and 252 with
  // its gap.
  const width = Math.round(0.64 * ThemeManager.metrics.screenWidth());
  return (
    <OptimizedFlatList
      {...place}
      horizontal
      data={banners}
      showsHorizontalScrollIndicator={false}
      initialVisibleItems={2}
      initialItemWidth={width + GAP}
      onItemVisibilityChange={trackImpression}
      contentContainerStyle={styles.row}
      renderItem={({ item: banner }) => (
        <InstantATCBannerModule
          banner={goodsOf(banner, item.type)}
          width={width}
          ctaProps={{ ctaBgColor, ctaColor, ctaText }}
          inputs={inputs}
        />
      )}
    />
  );
}

/**
 * The stepper is placed absolutely over the picture's lower end corner, so it adds nothing to the
 * banner's height.
 */
const styles = StyleSheet.create({
  // The last banner brings its own gap.
  row: { alignItems: "center", paddingStart: 16, paddingEnd: 16 - GAP },
  stepper: { position: "absolute", bottom: 10, end: 10, minHeight: 32, paddingHorizontal: 4 },
});
