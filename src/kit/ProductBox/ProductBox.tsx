import { memo, useSyncExternalStore } from "react";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CatalogHit } from "./CatalogHit";
import { isGiftCard, isOutlet } from "./kindOfHit";
import { lateBox } from "./lateBox";
import { ProductBoxHorizontal } from "./ProductBoxHorizontal";
import type { ProductBoxProps } from "./ProductBoxProps";
import { ProductBoxVertical } from "./ProductBoxVertical";

/** One hit of a listing, carousel or module, in the tile that its marketplace and its record ask for. */
export const ProductBox = memo(function ProductBox(props: ProductBoxProps) {
  const { Box } = useSyncExternalStore(lateBox.subscribe, lateBox.getState);
  const { item, horizontal, isCrossMPBox, ...rest } = props;
  if (!Marketplace.isZarn() || isCrossMPBox || isGiftCard(item) || isOutlet(item)) {
    return Box ? <Box {...props} /> : null;
  }
  const Tile = horizontal ? ProductBoxHorizontal : ProductBoxVertical;
  return <Tile {...rest} item={item as CatalogHit} />;
});
