import { memo, type Ref, useImperativeHandle } from "react";
import { ProductBox } from "../../../../src/kit/ProductBox";
import type { ViewableRow } from "../../../../src/kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { InstantHit } from "../../catalog/InstantHit";

interface Props {
  ref: Ref<ViewableRow>;
  product: InstantHit;
  navigator: ScreenNavigator;
  /** Of the answer that proposes it. */
  analytics: object | undefined;
  /** In the list. */
  row: number;
  /** It has been seen well enough to count, or no longer is. */
  onTrackingChange: (isTrackable: boolean, product: InstantHit, row: number) => void;
}

/** A product to take into the cart without another screen. */
export const SuggestedProduct = memo(function SuggestedProduct(props: Props) {
  const { ref, product, row, navigator, analytics, onTrackingChange } = props;
  useImperativeHandle(ref, () => ({
    onTrackingChange: (isTrackable) => onTrackingChange(isTrackable, product, row),
  }));
  return (
    <ProductBox
      horizontal
      item={product}
      navigator={navigator}
      analytics={analytics}
      parentContext={{ productIndex: product.index, plx: "page_search" }}
    />
  );
});
