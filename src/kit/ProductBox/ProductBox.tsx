import { memo } from "react";
import { byMarketplace } from "../../marketplace/byMarketplace";
import { Marketplace } from "../../marketplace/Marketplace";
import { type FoodOutlet, FoodRestaurantBox } from "../FoodRestaurantBox";
import type { CatalogHit } from "./CatalogHit";
import type { CrossMPHit } from "./CrossMPHit";
import { CrossMPProductBoxVertical } from "./CrossMPProductBoxVertical";
import { DailyProductBoxHorizontal, DailyProductBoxVertical } from "./DailyProductBox";
import type { GiftCardHit } from "./GiftCardHit";
import { GiftCardsProductBoxHorizontal, GiftCardsProductBoxVertical } from "./GiftCardsProductBox";
import { GroceryProductBoxHorizontal, GroceryProductBoxVertical } from "./GroceryProductBox";
import { ProductBoxHorizontal } from "./ProductBoxHorizontal";
import type { ProductBoxProps } from "./ProductBoxProps";
import { ProductBoxVertical } from "./ProductBoxVertical";

const isGiftCard = (item: ProductBoxProps["item"]): item is GiftCardHit => "frame" in item;
const isOutlet = (item: ProductBoxProps["item"]): item is FoodOutlet =>
  Marketplace.isFood() || "outletCode" in item;

/** One hit of a listing, carousel or module, in the tile that its marketplace and its record ask for. */
export const ProductBox = memo(function ProductBox(props: ProductBoxProps) {
  const { item, horizontal = false, isCrossMPBox, ...rest } = props;
  if (isCrossMPBox) return <CrossMPProductBoxVertical {...rest} item={item as CrossMPHit} />;
  if (isGiftCard(item)) {
    const GiftCard = horizontal ? GiftCardsProductBoxHorizontal : GiftCardsProductBoxVertical;
    return <GiftCard {...rest} item={item} />;
  }
  if (isOutlet(item)) return <FoodRestaurantBox {...rest} item={item} />;
  const [Vertical, Horizontal] = tiles();
  const Tile = horizontal ? Horizontal : Vertical;
  return <Tile {...rest} item={item as CatalogHit} />;
});

const tiles = () =>
  byMarketplace({
    default: [ProductBoxVertical, ProductBoxHorizontal] as const,
    grocery: [GroceryProductBoxVertical, GroceryProductBoxHorizontal] as const,
    daily: [DailyProductBoxVertical, DailyProductBoxHorizontal] as const,
  });
