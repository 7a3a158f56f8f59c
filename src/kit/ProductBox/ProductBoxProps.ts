/*
 * Declares what a list passes to its tiles. One generic base holds the shared props, and the
 * exported interfaces fix the kind of item and add what their own tile needs. Tiles pass these
 * props on whole to openHit and to their buttons, so a field may be read far from the tile that
 * received it.
 */
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import type { AbTest } from "../../marketplace/WhoamiData";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { FoodOutlet } from "../FoodRestaurantBox/FoodOutlet";
import type { CatalogHit } from "./CatalogHit";
import type { CrossMPHit } from "./CrossMPHit";
import type { GiftCardHit } from "./GiftCardHit";
import type { ParentContext } from "./ParentContext";

interface TileProps<Item> {
  item: Item;
  navigator: ScreenNavigator;
  /** From the list: width and margins. */
  style?: StyleProp<ViewStyle>;
  /**
   * Width and height of the picture alone; the tile itself is sized by style.
   */
  imageSizeStyle?: StyleProp<ImageStyle>;
  parentContext?: ParentContext;
  analytics?: object;
  /** Tracking context of the module. */
  context?: Record<string, unknown>;
  storeCode?: string;
  /**
   * When missing or 0, the tile keeps its default width; see widthInRow.
   */
  numPerRow?: number;
  displayType?: string;
  isCardStyle?: boolean;
  isCarousel?: boolean;
  isPLP?: boolean;
  isHomeScreen?: boolean;
  /**
   * When left out, openHit reads the tests from the store's settings.
   */
  abTests?: Readonly<Record<string, AbTest>>;
  /**
   * Called first on every press that reaches openHit, also when onPress takes over.
   */
  trackClick?: () => void;
  onAddToCart?: (sku: string, quantity: number, canonicalUrl?: string) => void;
  /** Takes the place of the tile's own navigation. */
  onPress?: () => void;
}

export interface ProductTileProps extends TileProps<CatalogHit> {}

/**
 * The item is a union here, so its kind has to be narrowed, as with the guards in kindOfHit,
 * before fields of one kind are read.
 */
export interface ProductBoxProps extends TileProps<CatalogHit | GiftCardHit | CrossMPHit | FoodOutlet> {
  horizontal?: boolean;
  isCrossMPBox?: boolean;
}

export interface WishlistTileProps extends ProductTileProps {
  isWishlist?: boolean;
  /** A list opened from a link that somebody shared. */
  isSharedWishlist?: boolean;
  /**
   * Called only when the cart answers with true, not on the press itself.
   */
  onAddToCartSuccess?: () => void;
  /**
   * Without it the wishlist tile has no options button.
   */
  onOptionsPress?: () => void;
}
