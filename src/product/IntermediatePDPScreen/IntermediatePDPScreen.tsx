/*
 * Puts a sheet between a product tile and its page: the product itself, a card for each other way
 * of delivery that modesOf finds, and a button that goes on to the product. useSheet supplies the
 * overlay's props and two ways out, close and leaveFor, which takes the action that is to follow.
 * The cards hand their mode to onActionPress through leaveFor; the button reports a click first
 * and then hands over onPress. With showQuickAtc the product can also go into the cart here, and
 * the sheet then closes after a short wait.
 */
import { useEffect, useEffectEvent } from "react";
import { I18nManager, View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { ImageCDN } from "../../kit/ImageCDN";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PriceDiscounted } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { CatalogHit } from "../../kit/ProductBox";
import { ProductBoxAddToCart } from "../../kit/ProductBoxAddToCart";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ModeCard } from "./ModeCard";
import { estimatesOf, type ModeRow, modesOf } from "./modes";

export interface IntermediatePDPScreenProps extends ScreenProps {
  /** The tile that was pressed. */
  data: CatalogHit;
  /**
   * Gets the mode of the pressed card, such as "express"; what opens for it is the caller's
   * business.
   */
  onActionPress: (mode: ModeRow["mode"]) => void;
  /** Opens the product itself, as the tile would. */
  onPress: () => void;
  /** The product can go into the cart from here. */
  showQuickAtc?: boolean;
}

/**
 * Milliseconds from the cart button's onATCDone to the closing of the sheet.
 */
const UNTIL_CLOSED = 500;

/** Before a product opens: the other ways in which it could come. */
export function IntermediatePDPScreen(props: IntermediatePDPScreenProps) {
  const { navigator, data, onActionPress, onPress, showQuickAtc = false } = props;
  // The estimate is the product's own date, not that of an alternative. It may be missing, and the
  // button then takes a title without a date.
  const { sku, offer_code: ofc, estimated_delivery_date: estimate } = data;
  const { sheet, close, leaveFor } = useSheet();

  // An effect event sees the props of the latest render without being a dependency of the effect.
  // So the effect can keep its empty list, and the page is reported on mounting, not again
  // whenever data changes.
  const trackPage = useEffectEvent(() => {
    if (showQuickAtc) {
      // Here is_dartex says that the hit has a dartex alternative with a sku_config; it doesn't
      // look at the product's own flags.
      AnalyticsZAT.track("atc_flyout_page", { sku, ofc, is_dartex: Boolean(data.dartex?.sku_config) });
    } else {
      // One entry for each way: an fbz product due on "Friday" with an instant alternative gives {
      // zarn: "Friday", quickos: "in 15 minutes" }.
      AnalyticsZAT.track("flyout_mp_page", { sku, ofc, mp_tat: estimatesOf(data) });
    }
  });
  useEffect(() => trackPage(), []);

  const openProductDetails = () => {
    // The product's own date is filed under its own way: "today" becomes { dartex: "today" } if
    // isDartex holds for the flags, and { zarn: "today" } in every other case, marketplace goods
    // included.
    const mode = ProductFlag.isDartex(data.flags) ? "dartex" : "zarn";
    AnalyticsZAT.track("flyout_mp_click", { sku, ofc, mp_tat: { [mode]: estimate }, pn: "flyout_mp_page" });
    // Passes the function itself, not its result, so that leaveFor decides when it runs.
    leaveFor(onPress);
  };

  const { colors, metrics } = ThemeManager;
  const { Gradient } = platform.views;
  // The gradient's x runs from left to right whatever the reading direction, so it is swapped by
  // hand: from bottom left to top right, or from bottom right to top left where I18nManager.isRTL
  // is set.
  const [start, end] = I18nManager.isRTL ? [1, 0] : [0, 1];
  // A mode is also the name of the field of the hit that holds its details, which is why
  // data[row.mode] finds the alternative for a card. If a mode is renamed, that field has to
  // match.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("flyout_title")}
      contentContainerStyle={{ paddingBottom: metrics.safeAreaBottomSpacing() || 20 }}
    >
      {() => (
        <>
          <Gradient
            colors={[colors.whiteColor(), colors.softBrandColor()]}
            start={{ x: start, y: 1 }}
            end={{ x: end, y: 0 }}
            style={styles.ground}
          />
          <View style={styles.content}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("flyout_title")}
            </Text>
            <View style={styles.product}>
              <ImageCDN imageKey={data.image_key} resizeMode="contain" style={styles.picture} />
              <View style={styles.texts}>
                <Text numberOfLines={2}>{data.name}</Text>
                {data.price === undefined ? null : (
                  <PriceDiscounted price={data.price} salePrice={data.sale_price} isCompact />
                )}
              </View>
              {showQuickAtc ? (
                <ProductBoxAddToCart
                  offerCode={ofc}
                  skuConfig={data.sku_config}
                  price={data.price}
                  salePrice={data.sale_price}
                  brand={data.brand}
                  flags={data.flags}
                  quantityMin={data.stock_minimum_quantity}
                  recommendationToken={data.recommendationToken}
                  navigator={navigator}
                  onATCDone={() => setTimeout(close, UNTIL_CLOSED)}
                />
              ) : null}
            </View>
            {modesOf(data).map((row) => (
              <ModeCard
                key={row.mode}
                {...row}
                alternative={data[row.mode]}
                onPress={() => leaveFor(() => onActionPress(row.mode))}
              />
            ))}
            <PrimaryButton
              title={
                estimate ? I18n.t("flyout_go_on", { date: estimate }) : I18n.t("flyout_go_on_without_date")
              }
              onPress={openProductDetails}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * The ground fills its parent and comes first in the tree, so the content is drawn over it.
 */
const styles = StyleSheet.create({
  ground: fill,
  content: { padding: "$edgeSpacing", paddingTop: 24 },
  title: { fontSize: 18, fontWeight: "bold" },
  product: { flexDirection: "row", alignItems: "center", gap: 12, marginVertical: 16 },
  picture: { width: 64, height: 72, borderRadius: 8, backgroundColor: "$ghostWhiteColor" },
  texts: { flex: 1, gap: 4 },
});
