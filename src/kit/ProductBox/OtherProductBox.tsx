/*
 * Draws the hits that ProductBox does not draw itself: gift cards, restaurants, offers of another
 * marketplace, and whatever is listed outside the main shop. Loading the module puts the component
 * into lateBox, where ProductBox finds it as Box and hands it its props whole. The kind of record
 * is settled first; the selected marketplace decides only what is left.
 */
import { byMarketplace } from "../../marketplace/byMarketplace";
import { Marketplace } from "../../marketplace/Marketplace";
import { FoodRestaurantBox } from "../FoodRestaurantBox";
import type { CatalogHit } from "./CatalogHit";
import type { CrossMPHit } from "./CrossMPHit";
import { CrossMPProductBoxVertical } from "./CrossMPProductBoxVertical";
import { DailyProductBoxHorizontal, DailyProductBoxVertical } from "./DailyProductBox";
import { GiftCardsProductBoxHorizontal, GiftCardsProductBoxVertical } from "./GiftCardsProductBox";
import { GroceryProductBoxHorizontal, GroceryProductBoxVertical } from "./GroceryProductBox";
import { isGiftCard, isOutlet } from "./kindOfHit";
import { lateBox } from "./lateBox";
import { ProductBoxHorizontal } from "./ProductBoxHorizontal";
import type { ProductBoxProps } from "./ProductBoxProps";
import { ProductBoxVertical } from "./ProductBoxVertical";

/** The tiles that the general shop's first home does without. */
function OtherProductBox({ item, horizontal = false, isCrossMPBox, ...rest }: ProductBoxProps) {
  // The caller's flag decides here, not the record, and the cast rests on it alone.
  if (isCrossMPBox) return <CrossMPProductBoxVertical {...rest} item={item as CrossMPHit} />;
  if (isGiftCard(item)) {
    const GiftCard = horizontal ? GiftCardsProductBoxHorizontal : GiftCardsProductBoxVertical;
    const { navigator, trackClick, onPress } = rest;
    // Passed after the spread, so it takes the place of the list's onPress, which runs inside it
    // instead of the push. trackClick is told either way.
    const open = () => {
      trackClick?.();
      if (onPress) onPress();
      else void navigator.push({ screen: "zarn.GiftCardsLandingScreen", passProps: {} });
    };
    return <GiftCard {...rest} item={item} onPress={open} />;
  }
  if (isOutlet(item)) return <FoodRestaurantBox {...rest} item={item} />;
  const { InstantBox } = lateBox.getState();
  if (Marketplace.isInstant() && InstantBox) {
    return <InstantBox {...rest} item={item} horizontal={horizontal} />;
  }
  const [Vertical, Horizontal] = tiles();
  const Tile = horizontal ? Horizontal : Vertical;
  return <Tile {...rest} item={item as CatalogHit} />;
}

/**
 * A function, so that the marketplace is asked at each render. Each pair is vertical first, as it
 * is taken apart above.
 */
const tiles = () =>
  byMarketplace({
    default: [ProductBoxVertical, ProductBoxHorizontal] as const,
    grocery: [GroceryProductBoxVertical, GroceryProductBoxHorizontal] as const,
    daily: [DailyProductBoxVertical, DailyProductBoxHorizontal] as const,
  });

// Until this has run, ProductBox draws nothing for these hits.
lateBox.set({ Box: OtherProductBox });
