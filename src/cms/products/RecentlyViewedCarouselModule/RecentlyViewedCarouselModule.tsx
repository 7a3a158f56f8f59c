/*
 * Asks for the recently viewed products whenever the navigator reports an appearance, and shows
 * them in a product carousel that fades in. A good answer goes both to the component's state, for
 * this mount, and to a memory tied to the row, for the next one. Short or failed answers change
 * neither, so the last good products stay.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";
import type { CatalogHit, ParentContext } from "../../../kit/ProductBox";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useAppSelector } from "../../../store/AppHooks";
import { withoutNulls } from "../../../utils/withoutNulls";
import type { Frame } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import { ModuleWrapper } from "../../ModuleWrapper";
import { rowMemory } from "../../rowMemory";
import { ProductCarouselModule } from "../ProductCarouselModule";

export interface RecentlyViewed extends Frame {
  name?: string;
  productUrl?: string;
}

interface RecentlyViewedCarouselModuleProps {
  navigator: ScreenNavigator;
  item: RecentlyViewed;
  style?: StyleProp<ViewStyle>;
  storeCode?: string;
  isInScreenBounds?: boolean;
  canonicalUrl?: string;
  isHomeScreen?: boolean;
  parentContext?: ParentContext;
}

/** Fewer are not worth a row. */
const FEWEST = 5;
/**
 * One object for all renders: a new one each time would look like a changed prop to the memoized
 * carousel.
 */
const noAnalytics = {};
const noHeader = {};

/** What the customer looked at last, asked for again each time the screen appears. */
export function RecentlyViewedCarouselModule(props: RecentlyViewedCarouselModuleProps) {
  const { navigator, item, style, canonicalUrl, isHomeScreen } = props;
  const isOffered = useAppSelector(({ settings }) => {
    // A missing test or setting counts as on. The value matters on Zarn alone; other marketplaces
    // are offered the row regardless.
    const isOn = settings.abTests.google_vs_last_seen?.config?.show_last_seen ?? true;
    return !Marketplace.isZarn() || Boolean(isOn);
  });
  const [memory] = useState(() =>
    rowMemory(item, "viewed", () => ({ products: [] as readonly CatalogHit[] })),
  );
  // Starts from what the row remembers, so a row that mounts again has its products at the first
  // render.
  const [products, setProducts] = useState(memory.products);
  // Remembered products are fully visible from the start; without them the row begins at 0 and
  // fades in.
  const opacity = useRef(new Animated.Value(products.length > 0 ? 1 : 0)).current;

  useEffect(() => {
    if (!isOffered) return;
    let isMounted = true;
    const load = async () => {
      // A failure becomes undefined and then an empty list, so it ends at the same check as a
      // short answer.
      const answer = await ModuleHelper.getRecentlyViewedProducts().catch(() => undefined);
      // Nulls go before the count: five entries with one null make four, too few for a row.
      const viewed = withoutNulls(Object.values(answer?.data ?? {}));
      // The wait may outlast the mount or this effect, and a late answer must then write nothing.
      if (!isMounted || viewed.length < FEWEST) return;
      memory.products = viewed;
      setProducts(viewed);
      const easing = Easing.inOut(Easing.ease);
      // On later answers the value is already 1, so the products change without a new fade.
      Animated.timing(opacity, { toValue: 1, duration: 250, easing, useNativeDriver: true }).start();
    };
    const subscription = navigator.onAppear(() => void load());
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, [isOffered, navigator, memory, opacity]);

  if (products.length === 0) return null;
  return (
    <ModuleWrapper navigator={navigator} item={item} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      <Animated.View style={[style, { opacity }]}>
        <ProductCarouselModule
          products={products}
          navigator={navigator}
          storeCode={props.storeCode}
          isInScreenBounds={props.isInScreenBounds}
          canonicalUrl={canonicalUrl}
          isHomeScreen={isHomeScreen}
          parentContext={props.parentContext}
          carouselAnalyticsData={noAnalytics}
          moduleHeader={item.moduleHeader ?? noHeader}
          name={item.name}
          productUrl={item.productUrl ?? ""}
          row={item}
        />
      </Animated.View>
    </ModuleWrapper>
  );
}
