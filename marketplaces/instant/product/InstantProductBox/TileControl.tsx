/*
 * Chooses one of three things for the foot of a tile: the reason why a product can't be bought, a
 * stepper, or a button for a product with choices. The reason comes first, so it also wins over a
 * lock. The stepper works on the state that the tile's hook holds, while the button gets its
 * number from the cart.
 */
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantCustomizeQuantityTicker } from "../../cart/InstantCustomizeQuantityTicker";
import { InstantQuantitySelectorTicker } from "../../cart/InstantQuantitySelectorTicker";
import { useTotalInCart } from "../../cart/useTotalInCart";
import type { InstantTile, InstantTileProps } from "./useInstantTile";

interface Props extends InstantTileProps {
  /**
   * The result of the tile's hook, passed in so that the control and the tile around it share one
   * stepper.
   */
  tile: InstantTile;
  isHorizontal?: boolean;
}

/** Why a product can't be bought, or else what puts it into the cart. */
export function TileControl({ tile, isHorizontal, ...props }: Props) {
  const { item, navigator, isCarousel } = props;
  // Read before any return, since hooks must run in the same order at each drawing, though only
  // the button for products with choices uses it.
  const total = useTotalInCart(item.sku);
  const isLocked = item.lockedProductDetails?.isLocked;
  // Both conditions are needed: a product that can't be bought but gives no reason goes on to the
  // controls below.
  if (item.is_buyable === false && item.not_buyable_reason) {
    return (
      <Text numberOfLines={2} style={[styles.reason, isHorizontal && styles.narrow]}>
        {item.not_buyable_reason}
      </Text>
    );
  }
  // `About` gets the product's name for the control inside it, so that buttons that look alike on
  // many tiles can be told apart.
  if (!item.isCustomizable) {
    return (
      <About value={item.title ?? item.name}>
        <InstantQuantitySelectorTicker
          stepper={tile.stepper}
          disabled={isLocked}
          shadow
          style={styles.control}
        />
      </About>
    );
  }
  return (
    <About value={item.title ?? item.name}>
      <InstantCustomizeQuantityTicker
        navigator={navigator}
        sku={item.sku ?? ""}
        qty={total}
        discountCode={tile.discountCode}
        analytics={tile.analytics}
        disabled={isLocked}
        isHorizontal={isHorizontal}
        style={[styles.control, isHorizontal && styles.outlined]}
        textStyle={[isCarousel && styles.smallText, isHorizontal && styles.primaryText]}
      />
    </About>
  );
}

/**
 * Later styles win in the arrays above: in a row, `outlined` sets the margin of 4 from `control`
 * back to 0, and `narrow` turns the full-width reason into a small box at the end.
 */
const styles = StyleSheet.create({
  control: { alignSelf: "flex-end", margin: 4 },
  outlined: { margin: 0, borderWidth: 1, borderColor: "$instantPrimaryColor" },
  smallText: { fontSize: 10 },
  primaryText: { fontWeight: "bold", color: "$instantPrimaryColor" },
  reason: {
    alignSelf: "stretch",
    paddingHorizontal: 4,
    paddingVertical: 4,
    fontSize: 12,
    fontWeight: "bold",
    textAlign: "center",
    color: "$whiteColor",
    backgroundColor: "$instantGrayColor",
  },
  narrow: { alignSelf: "flex-end", overflow: "hidden", paddingHorizontal: 10, borderRadius: 4 },
});
