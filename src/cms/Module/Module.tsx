import { memo, type Ref, useImperativeHandle, useState } from "react";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CmsModuleItem } from "../CmsPage";
import { ModuleWrapper } from "../ModuleWrapper";
import { moduleRenderer, type PageContext } from "../moduleTable";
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

const { PRODUCT_CAROUSEL, ITEM_CAROUSEL } = StaticModuleTypes;

/** One row of a server-described page: its products, its frame, its component and its impressions. */
export const Module = memo(function Module({ ref, ...props }: ModuleProps) {
  const { item, isActiveScreen = true, isActiveTab = false } = props;
  const { products, analytics } = useModuleProducts(item, props.storeCode);
  const [isOnScreen, setIsOnScreen] = useState(false);
  const [isSeen, setIsSeen] = useState(false);
  useImperativeHandle(ref, () => ({ onViewableChanged: setIsOnScreen, onTrackingChange: setIsSeen }), []);

  // The rows of an open tab get no reports: their holder answers for them.
  const isInScreenBounds = isOnScreen || isActiveTab;
  const isViewable = isInScreenBounds && isActiveScreen;
  const isTrackable = (isSeen || isActiveTab) && isActiveScreen;

  const { type } = item;
  const isEmptyCarousel =
    products.length === 0 && !item.products?.length && (type === PRODUCT_CAROUSEL || type === ITEM_CAROUSEL);
  const isHidden = isEmptyCarousel && Marketplace.isZarn();
  const render = ModuleUtil.doesModuleTypeExist(type) && !isHidden ? moduleRenderer(type) : undefined;
  useModuleImpressions(props, isTrackable && render !== undefined);
  if (!type || !render) return null;

  const content = render({
    ...props,
    products: products.length > 0 ? products : (item.products ?? []),
    carouselAnalyticsData: analytics,
    isInScreenBounds,
    isViewable,
    isTrackable,
  });
  if (!ModuleUtil.isFramed(type)) return content;
  return (
    <ModuleWrapper
      item={item}
      navigator={props.navigator}
      canonicalUrl={props.canonicalUrl}
      isHomeScreen={props.isHomeScreen}
      parentContext={props.parentContext}
      hideHeader={isEmptyCarousel}
    >
      {content}
    </ModuleWrapper>
  );
});
