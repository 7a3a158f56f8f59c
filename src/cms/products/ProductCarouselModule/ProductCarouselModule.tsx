import { memo, useCallback, useEffect, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { OptimizedView } from "../../../kit/OptimizedView";
import { type CatalogHit, type ParentContext, ProductBox } from "../../../kit/ProductBox";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useSame } from "../../../utils/useSame";
import type { CmsModuleHeader, CmsModuleItem, Frame, ProductSource } from "../../CmsPage";
import { EmptyRow } from "../../ModuleWrapper";
import { rowMemory } from "../../rowMemory";
import { useKeptPlace } from "../../useKeptPlace";
import { CarouselTracker, widgetNameOf } from "./CarouselTracker";
import { carouselStyles } from "./styles";

/** A row whose products the app fetches. */
export interface ProductRow extends Frame, ProductSource {
  name?: string;
  /** Tiles to a screen's width. */
  numPerRow?: number;
}

export interface ProductCarouselModuleProps {
  products: readonly CatalogHit[];
  navigator: ScreenNavigator;
  /** The row is on the screen. Without it the products show, and nothing is reported. */
  isInScreenBounds?: boolean;
  storeCode?: string;
  /** Tiles to a screen's width. */
  numPerRow?: number;
  productBoxStyle?: StyleProp<ViewStyle>;
  isHomeScreen?: boolean;
  moduleHeader?: CmsModuleHeader;
  name?: string;
  moduleType?: string;
  widgetCode?: string;
  productUrl?: string;
  canonicalUrl?: string;
  parentContext?: ParentContext;
  /** The analytics of the answer that the products came with. */
  carouselAnalyticsData?: { td?: unknown; ed?: object };
  /** The whole row, for the data that its events carry. */
  moduleData?: CmsModuleItem;
  /** The row that remembers what was reported, where that isn't `moduleData`. */
  row?: object;
}

type Carousel = Omit<ProductCarouselModuleProps, "isInScreenBounds">;

interface TileProps {
  item: CatalogHit;
  position: number;
  styles: ReturnType<typeof carouselStyles>;
  carousel: Carousel;
  tracker: CarouselTracker;
}

const CarouselTile = memo(function CarouselTile({ item, position, styles, carousel, tracker }: TileProps) {
  const { navigator, storeCode, numPerRow, isHomeScreen, canonicalUrl } = carousel;
  return (
    <ProductBox
      isCarousel
      item={item}
      navigator={navigator}
      storeCode={storeCode}
      numPerRow={numPerRow}
      isHomeScreen={isHomeScreen}
      analytics={carousel.carouselAnalyticsData}
      context={{
        isHomeScreen,
        titleText: carousel.moduleHeader?.titleText,
        widgetCode: carousel.widgetCode,
        sourceType: carousel.moduleType,
      }}
      parentContext={{
        ...carousel.parentContext,
        widgetName: widgetNameOf(carousel),
        productIndex: position,
        canonicalUrl,
      }}
      trackClick={() => tracker.trackClick(position)}
      style={[styles.tile, carousel.productBoxStyle]}
      imageSizeStyle={styles.picture}
    />
  );
});

/** One row of products to move through sideways. */
export const ProductCarouselModule = memo(function ProductCarouselModule(props: ProductCarouselModuleProps) {
  const { isInScreenBounds, ...rest } = props;
  const carousel = useSame(rest);
  const [first] = useState(() => props.row ?? props.moduleData ?? {});
  const row = props.row ?? props.moduleData ?? first;
  const [styles] = useState(() => carouselStyles(props.numPerRow, props.products[0]));
  // What comes in the place of another row comes on the screen with it.
  const tracker = rowMemory(
    row,
    "carousel",
    () => new CarouselTracker(row === first ? props : { ...props, isInScreenBounds: false }),
  );
  useEffect(() => tracker.update(props));
  const place = useKeptPlace(first);
  // A row that comes back from above must not push away what is being looked at.
  const [size] = useState(() => rowMemory(first, "size", () => ({ height: styles.height })));

  const renderItem = useCallback(
    ({ item, index }: { item: CatalogHit; index: number }) => (
      <CarouselTile item={item} position={index} styles={styles} carousel={carousel} tracker={tracker} />
    ),
    [styles, carousel, tracker],
  );

  if (carousel.products.length === 0) return <EmptyRow />;
  return (
    <OptimizedView isVisible={isInScreenBounds} height={size.height}>
      <OptimizedFlatList
        {...place}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height) size.height = layout.height;
        }}
        horizontal
        data={carousel.products}
        renderItem={renderItem}
        disableVirtualization
        showsHorizontalScrollIndicator={false}
        automaticallyAdjustContentInsets={false}
        initialVisibleItems={Marketplace.isFood() ? 2 : 5}
        initialItemWidth={styles.itemWidth}
        waitForInteraction
        isTrackable
        onItemTrackingChange={Marketplace.isDaily() ? undefined : tracker.trackProduct}
        contentContainerStyle={styles.content}
      />
    </OptimizedView>
  );
});
