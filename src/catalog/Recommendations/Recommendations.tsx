import { memo, type Ref, useImperativeHandle, useMemo, useState } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { View } from "react-native";
import type { RecommendationEvent } from "../../analytics/Recommendation";
import { ModuleWrapper } from "../../cms/ModuleWrapper";
import { ProductCarouselModule } from "../../cms/products/ProductCarouselModule";
import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";

export interface RecommendationsProps {
  /** For the list that shows the row. */
  ref?: Ref<ViewableRow>;
  /** Where the customer is; the server may switch recommendations off there. */
  event: RecommendationEvent;
  title: string;
  availableProducts: readonly CatalogHit[];
  /** The analytics of the answer that the products came with. */
  carouselAnalyticsDataProps?: Record<string, unknown>;
  storeCode?: string;
  canonicalUrl?: string;
  parentContext?: ParentContext;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A row of products that suit what the customer looks at. */
export const Recommendations = memo(function Recommendations({ ref, ...props }: RecommendationsProps) {
  const { event, title, availableProducts, navigator, canonicalUrl } = props;
  const isOffered = useAppSelector(({ settings }) => settings.availableRecommendations[event] !== false);
  const [isInScreenBounds, setInScreenBounds] = useState(false);
  useImperativeHandle(ref, () => ({ onViewableChanged: setInScreenBounds }), []);
  const item = useMemo(() => ({ moduleHeader: { titleText: title } }), [title]);
  if (!isOffered || availableProducts.length === 0) return null;
  return (
    <View style={props.style}>
      <ModuleWrapper
        item={item}
        navigator={navigator}
        canonicalUrl={canonicalUrl}
        titleStyle={props.titleStyle}
      >
        <ProductCarouselModule
          products={availableProducts}
          navigator={navigator}
          isInScreenBounds={isInScreenBounds}
          storeCode={props.storeCode}
          canonicalUrl={canonicalUrl}
          parentContext={props.parentContext}
          carouselAnalyticsData={props.carouselAnalyticsDataProps}
          moduleHeader={item.moduleHeader}
          row={availableProducts}
        />
      </ModuleWrapper>
    </View>
  );
});
