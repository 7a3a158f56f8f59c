/*
 * Draws a horizontal carousel inside its own module frame and leaves the look of a tile, its link
 * and the reporting to the caller. Impressions, tiles scrolled into view and presses all go
 * through one function, which drops what happens off the screen and what was already reported for
 * this row. A press is reported first and then handed to ModuleHelper with the link that the
 * caller made. Without products neither the frame nor the list is drawn.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { OptimizedView } from "../../../kit/OptimizedView";
import type { CatalogHit } from "../../../kit/ProductBox/CatalogHit";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { ColorUtils } from "../../../utils/ColorUtils";
import { ModuleHelper } from "../../ModuleHelper";
import { ModuleWrapper } from "../../ModuleWrapper";
import type { ModuleInputs } from "../../moduleTable";
import { isFirstTime } from "../../rowMemory";
import { useKeptPlace } from "../../useKeptPlace";
import type { ProductRow } from "../ProductCarouselModule";

export interface OtherShopRow extends ProductRow {
  disclaimerText?: string;
  disclaimerTextColor?: string;
}

export type CarouselEvent = "impression" | "scroll" | "click";

interface Props<Hit extends CatalogHit> {
  inputs: ModuleInputs;
  tileWidth: number;
  /**
   * Stands before each tile but the first, which gets the page's edge instead.
   */
  gap: number;
  /** Into the other marketplace. */
  linkTo: (product: Hit) => string;
  /** Each thing is reported once. The carousel itself has no position. */
  onTrack: (kind: CarouselEvent, product?: Hit, position?: number) => void;
  /**
   * The tile has to call open itself; the carousel puts no touchable around it.
   */
  renderTile: (product: Hit, open: () => void) => ReactNode;
}

/** Products of one marketplace on a page of any other. They open in their own. */
export function OtherShopCarousel<Hit extends CatalogHit>(props: Props<Hit>) {
  const { inputs, tileWidth, gap, linkTo, onTrack, renderTile } = props;
  const { navigator, canonicalUrl, isHomeScreen, isInScreenBounds, analytics } = inputs;
  const item: OtherShopRow = inputs.item;
  // The inputs carry products of a general type, so the caller vouches that they are of the kind
  // its tiles and links expect.
  const products = inputs.products as readonly Hit[];
  const place = useKeptPlace(item);

  const track = (kind: CarouselEvent, isSeen = true, position?: number) => {
    // The row's memory is asked last, so an event off the screen does not reach it and can still
    // be reported later. Keys look like "click 2" or "scroll 2", so a press and a sighting of one
    // tile count separately; the carousel's own key ends in "undefined".
    if (!isInScreenBounds || !isSeen || !isFirstTime(item, `${kind} ${position}`)) return;
    onTrack(kind, position === undefined ? undefined : products[position], position);
  };
  // What stands on the screen from the start counts once it has come back to it.
  const isShown = isInScreenBounds && products.length > 0;
  // Starts with the present state, so the first run of the effect finds no change. A carousel
  // mounted off the screen starts with false and reports when it enters or when its products
  // arrive.
  const wasShown = useRef(isShown);
  // Runs after each render, without a dependency list, so it compares neighbouring renders and
  // calls track with the current props.
  useEffect(() => {
    if (isShown && !wasShown.current) track("impression");
    wasShown.current = isShown;
  });

  // Must follow the hooks above, whose number may not change when products arrive.
  if (products.length === 0) return null;
  const open = (product: Hit, position: number) => {
    // A second press on the same tile still opens the product, but is not reported again.
    track("click", true, position);
    ModuleHelper.handlePress({
      item: product,
      linkUrl: linkTo(product),
      navigator,
      canonicalUrl,
      analytics,
    });
  };
  const { metrics, colors } = ThemeManager;
  // Goes before the first tile and after the last; a single tile gets it on both sides.
  const edge = metrics.staticPagePadding();
  // Chosen with || so that an empty colour falls through to the next. It serves here to pick a
  // readable disclaimer colour, steel on bright ground and white on dark, unless the row names its
  // own.
  const ground = item.bgColor || item.widgetBgColor || colors.whiteColor();
  const disclaimerColor = ColorUtils.isBrightColor(ground) ? colors.steelColor() : colors.whiteColor();
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      <OptimizedView isVisible={isInScreenBounds} height={300}>
        <OptimizedFlatList
          {...place}
          horizontal
          data={products}
          showsHorizontalScrollIndicator={false}
          disableVirtualization
          initialVisibleItems={5}
          initialItemWidth={tileWidth + gap}
          waitForInteraction
          onItemVisibilityChange={(isSeen, position) => track("scroll", isSeen, position)}
          renderItem={({ item: product, index }) => (
            <View
              style={{
                marginStart: index === 0 ? edge : gap,
                marginEnd: index === products.length - 1 ? edge : 0,
              }}
            >
              {renderTile(product, () => open(product, index))}
            </View>
          )}
        />
        {item.disclaimerText ? (
          <Text style={[styles.disclaimer, { color: item.disclaimerTextColor || disclaimerColor }]}>
            *{item.disclaimerText}
          </Text>
        ) : null}
      </OptimizedView>
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({
  disclaimer: { marginTop: 8, marginHorizontal: "$staticPagePadding", fontSize: 12 },
});
