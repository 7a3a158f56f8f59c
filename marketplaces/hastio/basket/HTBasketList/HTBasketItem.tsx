/*
 * Draws one product line: picture with discount badge, name, size, price, and either a quantity
 * button or a fixed count. The quantity isn't kept here. A press calls the callbacks from the
 * props, and the line changes when a new `product` comes in. Pressing the picture opens the
 * product's details over the screen, with the same callbacks.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { About, Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTImage } from "../../kit/HTImage";
import { HTTag } from "../../kit/HTTag";
import { htNavigation } from "../../navigation/htNavigation";
import { HTProductDetails, leaveAsItIs, type QuantityChange } from "../../product/HTProductDetails";
import { lineSizeOf } from "../../product/sizeOf";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { pricesOf } from "../../utils/prices";
import { HTQtyUpdateButton } from "../HTQtyUpdateButton";
import { isAtLimit } from "../isAtLimit";
import { PaidPrice } from "../PaidPrice";
import { HTDiscountBadge } from "./HTDiscountBadge";

/**
 * Handed down unchanged from the screen through `HTBasketList` to each line. Both may be missing,
 * as for an order, where nothing can be changed.
 */
export interface QuantityCallbacks {
  incrementItemQty?: QuantityChange;
  decrementItemQty?: QuantityChange;
}

export interface HTBasketItemProps extends QuantityCallbacks {
  product: HTProductData;
  /** By product. */
  isLoading?: Readonly<Record<string, boolean>>;
  navigator: ScreenNavigator;
  currencyCode?: string;
  /** How many there are is shown, and not to be changed. */
  hideActions?: boolean;
}

/** One line of a basket or an order. */
export function HTBasketItem(props: HTBasketItemProps) {
  const { product, isLoading = {}, navigator, currencyCode, hideActions } = props;
  // The button and the details expect functions, so a missing callback is replaced by one that
  // stands for no change.
  const { incrementItemQty = leaveAsItIs, decrementItemQty = leaveAsItIs } = props;
  // A product without a quantity counts as 0, which with `hideActions` is shown as "x0".
  const { productCode, name, images, qty = 0, maxQty } = product;
  // `discount` is text, and "0" means that there is none. The check for the badge below compares
  // with that string, so a numeric 0 would not match it.
  const { discount } = pricesOf(product);
  // Looked up by product code, so a change to one line leaves the buttons of the others usable. A
  // code that isn't in the record is not busy.
  const isBusy = isLoading[productCode] ?? false;

  // The element is built at the press, from the product and busy state of the current render.
  // `hideActions` goes along so that the details of an ordered product don't offer what the line
  // itself withholds.
  const showDetails = () =>
    htNavigation(navigator).showOverlay(
      <HTProductDetails
        product={product}
        currencyCode={currencyCode}
        isLoading={isBusy}
        incrementItemQty={incrementItemQty}
        decrementItemQty={decrementItemQty}
        hideActions={hideActions}
      />,
    );
  // The tag for the limit shows `maxQty`, not the quantity in the basket. `leftToRight` is there
  // for "x2", which could otherwise be reordered within right-to-left text.
  return (
    <View style={styles.row}>
      <Touchable accessibilityLabel={name} onPress={showDetails} style={styles.picture}>
        <HTImage source={images?.[0]} style={styles.image} otherProps={{ resizeMode: "contain" }} />
        {discount === "0" ? null : (
          <HTDiscountBadge
            discountPercentage={discount}
            containerCustomStyle={styles.badge}
            textCustomStyle={styles.badgeText}
          />
        )}
      </Touchable>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.size}>{lineSizeOf(product)}</Text>
        {isAtLimit(qty, maxQty) ? (
          <HTTag type="limit-tag" text={String(maxQty)} customStyle={styles.limit} />
        ) : null}
        <PaidPrice product={product} currencyCode={currencyCode} />
      </View>
      {hideActions ? (
        <Text style={styles.qty}>{leftToRight(`x${qty}`)}</Text>
      ) : (
        <About value={name}>
          <HTQtyUpdateButton
            qty={qty}
            maxQty={maxQty}
            isLoading={isBusy}
            productCode={productCode}
            incrementItemQty={incrementItemQty}
            decrementItemQty={decrementItemQty}
          />
        </About>
      )}
    </View>
  );
}

/**
 * The picture has a fixed size and `facts` takes the width that is left, so a long name is cut
 * after two lines and doesn't push the quantity out. The badge stands 6 points outside the
 * picture's corner; `start` follows the reading direction, and `zIndex` keeps it above the image.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level6,
    paddingVertical: HTSpacing.level6,
  },
  picture: { width: 64, height: 64, padding: HTSpacing.level1 },
  image: { width: "100%", height: "100%" },
  badge: { top: -6, start: -6, zIndex: 1 },
  badgeText: { fontSize: HTFontSizes.level4 },
  facts: { flex: 1, gap: HTSpacing.level1 },
  name: { fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  size: { fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  /** Elsewhere it lies over a picture. */
  limit: { position: "relative", top: 0, start: 0, alignSelf: "flex-start" },
  qty: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
});
