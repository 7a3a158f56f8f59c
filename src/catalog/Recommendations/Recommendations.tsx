import { memo, type Ref, useImperativeHandle, useMemo, useState } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { View } from "react-native";
import { Recommendation, type RecommendationEvent } from "../../analytics/Recommendation";
import { useAPI } from "../../api/useAPI";
import { ModuleWrapper } from "../../cms/ModuleWrapper";
import { ProductCarouselModule } from "../../cms/products/ProductCarouselModule";
import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";

export interface RecommendationsProps {
  /** For the list that shows the row. */
  ref?: Ref<ViewableRow>;
  /** Where the customer is; the server may switch recommendations off there. */
  event: RecommendationEvent;
  title: string;
  /** Of the page that has them already. Others leave them out and say in `data` what they should go with. */
  availableProducts?: readonly CatalogHit[];
  data?: Readonly<Record<string, unknown>>;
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
export const Recommendations = memo(function Recommendations(props: RecommendationsProps) {
  const { event, availableProducts } = props;
  const isOffered = useAppSelector(({ settings }) => settings.availableRecommendations[event] !== false);
  if (!isOffered) return null;
  return availableProducts ? <Row {...props} products={availableProducts} /> : <FetchedRow {...props} />;
});

/** Nobody waits for it: it comes, or it doesn't. */
function FetchedRow(props: RecommendationsProps) {
  const { event, data } = props;
  const [answer] = useAPI(Recommendation.getRecommendedProducts, { event, data });
  const products = useMemo(() => present(answer?.products), [answer]);
  return <Row {...props} products={products} carouselAnalyticsDataProps={answer?.analytics} />;
}

function Row({ ref, products, ...props }: RecommendationsProps & { products: readonly CatalogHit[] }) {
  const { title, navigator, canonicalUrl } = props;
  const [isInScreenBounds, setInScreenBounds] = useState(false);
  useImperativeHandle(ref, () => ({ onViewableChanged: setInScreenBounds }), []);
  const item = useMemo(() => ({ moduleHeader: { titleText: title } }), [title]);
  if (products.length === 0) return null;
  return (
    <View style={props.style}>
      <ModuleWrapper
        item={item}
        navigator={navigator}
        canonicalUrl={canonicalUrl}
        titleStyle={props.titleStyle}
      >
        <ProductCarouselModule
          products={products}
          navigator={navigator}
          // Outside of a list nobody tells: what is drawn is seen.
          isInScreenBounds={isInScreenBounds || !ref}
          storeCode={props.storeCode}
          canonicalUrl={canonicalUrl}
          parentContext={props.parentContext}
          carouselAnalyticsData={props.carouselAnalyticsDataProps}
          moduleHeader={item.moduleHeader}
          row={products}
        />
      </ModuleWrapper>
    </View>
  );
}
