/*
 * Draws a card with a horizontal row of small product tiles, each with a cart stepper. The items
 * come from the loaded products or from the row itself, and decide between a loader, an empty row
 * and the card. One tile width is worked out from the screen and shared by the list, the pictures,
 * the prices and the steppers. Impressions are tracked only while the row is within the screen's
 * bounds, with `isFirstTime` keeping repeated renders from reporting again.
 */
import { useEffect } from "react";
import { View } from "react-native";
import {
  GroceryAnalytics,
  GroceryCartAddOrRemoveTrackingSource,
} from "../../../../src/analytics/GroceryAnalytics";
import { EmptyRow } from "../../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../../src/cms/moduleTable";
import { isFirstTime } from "../../../../src/cms/rowMemory";
import { useKeptPlace } from "../../../../src/cms/useKeptPlace";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { GroceryAddToCart } from "../../../../src/kit/GroceryAddToCart";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Loader } from "../../../../src/kit/Loader";
import { OptimizedFlatList } from "../../../../src/kit/OptimizedFlatList";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { About, Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { currentPrice } from "../../../../src/utils/currentPrice";
import { FadeIn } from "./FadeIn";
import { itemsOf, type MiniCarousel, type MiniItem } from "./MiniCarousel";
import { GAP, styles } from "./styles";

/**
 * Used when the row gives no `numPerView`. The fraction lets a part of the sixth tile show, a hint
 * that the row scrolls.
 */
const PER_VIEW = 5.25;

/** So that so many, and a part of the next one, fill a card as wide as the screen allows. */
function tileWidth(perView: number): number {
  // Three edges are taken off: the card's two margins and the list's padding before the first
  // tile. Then one gap goes for each whole tile. With a screen of 375, an edge of 16 and 5.25
  // tiles that is 375 - 48 - 50 = 277, and 277 / 5.25 gives a width of about 52.8.
  const { screenWidth, edgeSpacing } = ThemeManager.metrics;
  return (screenWidth() - 3 * edgeSpacing() - GAP * Math.floor(perView)) / perView;
}

const PRICE_SIZE = 13;
/** Of a price's letters, as a part of their height. */
const LETTER_WIDTH = 0.52;
/** Of the narrowest tile that has room for "AED 112.50". */
const ROOM_FOR_CURRENCY = 70;

/** On one line: narrow tiles go without the currency, and long prices are smaller there. */
function TilePrice({ price, width }: { price: number | null; width: number }) {
  // Counts the characters of the price without its currency, a missing price counting as 0.
  const count = I18n.toCurrency(price ?? 0, { unit: "", precision: 2 }).length;
  // "112.50" has six characters. In a tile 52.8 wide they could be 52.8 / (0.52 * 6) = 16.9 high,
  // so the cap of 13 applies; in one 35 wide they shrink to about 11.2.
  const fontSize = Math.min(PRICE_SIZE, width / (LETTER_WIDTH * count));
  return (
    <Price
      price={price}
      hideCurrency={width < ROOM_FOR_CURRENCY}
      adjustsFontSizeToFit
      style={[styles.price, { fontSize }]}
    />
  );
}

interface TileProps {
  inputs: ModuleInputs;
  item: MiniItem;
  width: number;
  /** From 1. */
  place: number;
}

/**
 * Picture, name and price share one touchable that opens the product. The stepper is its sibling,
 * laid over it, so that pressing plus or minus doesn't open the product as well. A tile without a
 * title is announced by its place instead.
 */
function Tile({ inputs, item, width, place }: TileProps) {
  const { navigator, parentContext } = inputs;
  const { sku, pskuCode, expiryLevel, price, dealPrice, maxQty, imageKey, title } = item;
  const { widgetCode, bgColor } = inputs.item;
  // `place` goes along as `ix`, so the product page knows from which tile of which widget it was
  // opened.
  const navigateToPDP = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.GroceryProductDetailsScreen",
      passProps: {
        sku,
        name: title,
        expiryLevel,
        parentContext: {
          plx: "mini_carousel",
          previousHitId: parentContext?.previousHitId,
          ix: place,
          widgetCode,
        },
        parentNavigator: navigator,
      },
    });
  // The stepper's place follows from this height and the width. In a tile 60 wide it starts 5
  // above the picture's lower edge, and the text starts 19 beneath that edge, which leaves 24 for
  // the stepper. Change one of the two offsets and the other must follow.
  const height = width * ThemeManager.metrics.productBoxImageAspectRatio();
  return (
    <View style={{ width }}>
      <Touchable
        accessibilityLabel={title ? undefined : I18n.t("grocery_mini_carousel_product", { place })}
        onPress={navigateToPDP}
        activeOpacity={0.7}
      >
        <View>
          <ImageCDN imageKey={imageKey} resizeMode="contain" style={{ width, height }} />
          <View style={[styles.tint, { backgroundColor: bgColor || "black" }]} />
        </View>
        <View style={{ marginTop: width / 4 + 4 }}>
          {title ? (
            <Text numberOfLines={1} style={styles.name}>
              {title}
            </Text>
          ) : null}
          {price === undefined ? null : <TilePrice price={currentPrice(price, dealPrice)} width={width} />}
        </View>
      </Touchable>
      {/* Over the picture's lower edge, and the free space beneath it. */}
      <View style={[styles.stepper, { top: height - width / 12 }]}>
        <About value={title}>
          <GroceryAddToCart
            isReorderCarousel
            pskuCode={pskuCode}
            sku={sku}
            price={price}
            dealPrice={dealPrice}
            expiryLevel={expiryLevel}
            itemMaxQuantity={maxQty}
            totalWidth={width}
            trackSource={GroceryCartAddOrRemoveTrackingSource.REORDER_CAROUSEL}
            widgetCode={widgetCode}
            parentContext={parentContext}
          />
        </About>
      </View>
    </View>
  );
}

/** What the customer buys every week, each a press away from the cart. */
export function GroceryMiniCarousel(inputs: ModuleInputs) {
  const { navigator, isInScreenBounds } = inputs;
  const row: MiniCarousel = inputs.item;
  const { widgetCode, title, linkUrl, numPerView = PER_VIEW, bgColor } = row;
  const items = itemsOf(row, inputs.products);
  // Spread into the list below. Like the effect, this hook has to stand before the early returns,
  // because hooks must run in the same order at each render.
  const place = useKeptPlace(row);

  const trackItem = ({ sku, pskuCode }: MiniItem, ix: number) =>
    GroceryAnalytics.trackProductImpression({ ix, sku, psku: pskuCode, widgetId: widgetCode });
  useEffect(() => {
    // There is no dependency list, so this runs after each render. The bounds are checked first,
    // so that a row still off the screen doesn't use up its first time.
    if (!isInScreenBounds || !isFirstTime(row, "seen")) return;
    GroceryAnalytics.trackMiniCarouselImpression(widgetCode);
    // Only the tiles that fit whole count: 5.25 gives the first five, and the cut one is left out.
    for (const [index, item] of (items ?? []).slice(0, Math.floor(numPerView)).entries()) {
      trackItem(item, index + 1);
    }
  });

  // Undefined and empty differ. A row with no `productUrl`, products or items of its own is
  // undefined and keeps the loader, whereas a `productUrl` that brought no products gives an empty
  // list and an empty row.
  if (!items) {
    return (
      <View style={[styles.card, styles.awaited]}>
        <Loader />
      </View>
    );
  }
  if (items.length === 0) return <EmptyRow />;

  const goToViewAllScreen = () =>
    void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: linkUrl } });
  // The list takes this as its initial item width and the tiles as their real one, so both must
  // come from the same value.
  const width = tileWidth(numPerView);
  return (
    <FadeIn row={row} style={styles.card}>
      <View style={[styles.tint, { backgroundColor: bgColor || "black" }]} />
      {title || linkUrl ? (
        <View
          style={[
            styles.header,
            { paddingHorizontal: row.innerSpacing ?? ThemeManager.metrics.edgeSpacing() },
          ]}
        >
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {linkUrl ? (
            <Button
              title={row.linkText || I18n.t("grocery_mini_carousel_default_link_text")}
              onPress={goToViewAllScreen}
              textStyle={[styles.link, { color: row.buttonColor || ThemeManager.colors.accentColor() }]}
            />
          ) : null}
        </View>
      ) : null}
      <OptimizedFlatList
        {...place}
        horizontal
        data={items}
        showsHorizontalScrollIndicator={false}
        disableVirtualization
        waitForInteraction
        initialVisibleItems={Math.ceil(numPerView)}
        initialItemWidth={width}
        isTrackable={isInScreenBounds}
        onItemTrackingChange={(isSeen, index) => {
          // The index may lie beyond the current items, hence the check before the item is used.
          const item = items[index];
          if (isSeen && isInScreenBounds && item && isFirstTime(row, `seen ${index}`)) trackItem(item, index);
        }}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) => <Tile inputs={inputs} item={item} width={width} place={index + 1} />}
      />
    </FadeIn>
  );
}
