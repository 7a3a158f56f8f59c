import {
  createContext,
  memo,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useMemo,
  useState,
} from "react";
import { View } from "react-native";
import { ErrorBoundary } from "../../kit/ErrorBoundary";
import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { Marketplace } from "../../marketplace/Marketplace";
import { useSame } from "../../utils/useSame";
import type { CmsModuleItem } from "../CmsPage";
import { IsActiveScreen } from "../IsActiveScreen";
import { FrameOfRow, ModuleWrapper } from "../ModuleWrapper";
import { type PageContext, useModuleRenderer } from "../moduleTable";
import { ModuleUtil, StaticModuleTypes } from "../StaticModuleTypes";
import { useModuleImpressions } from "./useModuleImpressions";
import { useModuleProducts } from "./useModuleProducts";

export interface ModuleProps extends PageContext {
  item: CmsModuleItem;
  /** The row's position in its list. */
  index: number;
  /** For the list's `ViewableItemsHandler`. */
  ref?: Ref<ViewableRow>;
}

/** The row's component, which changes oftener than the frame around it. */
const RowComponent = createContext<ReactNode>(null);
const Content = () => useContext(RowComponent);

/** A row that brings its own frame can be empty without taking away that of the row around it. */
const withoutFrame = () => undefined;

const { PRODUCT_CAROUSEL, ITEM_CAROUSEL, INSTANT_BESTSELLERS_MODULE } = StaticModuleTypes;
const none: readonly CatalogHit[] = [];

/** One row of a server-described page. If it breaks, the page goes on without it. */
export const Module = memo(function Module(props: ModuleProps) {
  return (
    <ErrorBoundary subject={props.item}>
      <Row {...props} />
    </ErrorBoundary>
  );
});

/** Its products, its frame, its component and its impressions. */
function Row({ ref, ...own }: ModuleProps) {
  const isPageActive = useContext(IsActiveScreen);
  const { isActiveScreen = isPageActive, isActiveTab = false, item } = own;
  const props = { ...own, isActiveScreen };
  const { type } = item;
  const { products: fetched, analytics, isLoading } = useModuleProducts(item, props.storeCode);
  const products = fetched.length > 0 ? fetched : (item.products ?? none);
  const isAwaited = isLoading && products.length === 0;
  const isEmptyCarousel = products.length === 0 && (type === PRODUCT_CAROUSEL || type === ITEM_CAROUSEL);
  const isHidden = isEmptyCarousel && Marketplace.isZarn();
  const render = useModuleRenderer(ModuleUtil.doesModuleTypeExist(type) ? type : undefined);

  const [isOnScreen, setIsOnScreen] = useState(false);
  const [isSeen, setIsSeen] = useState(false);
  const reportSeen = useModuleImpressions(props, render !== undefined && !isHidden && !isAwaited);
  const reportsItself = ModuleUtil.isSelfTracked(type ?? "") || type === INSTANT_BESTSELLERS_MODULE;
  useImperativeHandle(
    ref,
    () => ({
      onViewableChanged: setIsOnScreen,
      onTrackingChange: (isSeenNow) => {
        reportSeen(isSeenNow);
        // No other component asks, so none is drawn again for it.
        if (reportsItself) setIsSeen(isSeenNow);
      },
    }),
    [reportSeen, reportsItself],
  );

  // The rows of an open tab get no reports: their holder answers for them.
  const isInScreenBounds = isOnScreen || isActiveTab;
  const isViewable = isInScreenBounds && isActiveScreen;
  const inputs = useSame({
    ...props,
    // A row out of sight is not drawn again when its screen comes or goes.
    isActiveScreen: isViewable,
    products,
    carouselAnalyticsData: analytics,
    isInScreenBounds,
    isViewable,
    isTrackable: (isSeen || isActiveTab) && isActiveScreen,
  });
  const component = useMemo(() => render?.(inputs), [render, inputs]);

  const frame = useSame({
    item,
    navigator: props.navigator,
    canonicalUrl: props.canonicalUrl,
    isHomeScreen: props.isHomeScreen,
    parentContext: props.parentContext,
    isAwaited,
  });
  const framed = useMemo(
    () => (
      <View testID={type}>
        {ModuleUtil.isFramed(type ?? "") ? (
          <ModuleWrapper {...frame} hideHeader={isEmptyCarousel}>
            <Content />
          </ModuleWrapper>
        ) : (
          <>
            {isAwaited ? <ModuleWrapper {...frame} /> : null}
            <FrameOfRow value={withoutFrame}>
              <Content />
            </FrameOfRow>
          </>
        )}
      </View>
    ),
    [type, frame, isEmptyCarousel, isAwaited],
  );

  if (!type || !render || (isHidden && !isAwaited)) return null;
  return <RowComponent value={component}>{framed}</RowComponent>;
}
