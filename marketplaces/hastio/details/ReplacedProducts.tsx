/*
 * Lists the lines of an order that were replaced, each as a box with the ordered product above and
 * its replacement below. `ReplacedProducts` draws the section and its title, and
 * `HTReplacedWithProduct` one box. Both halves use the basket's own item with its actions hidden,
 * so they look like the other lines of the order.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTBasketItem, type HTBasketItemProps } from "../basket/HTBasketList/HTBasketItem";
import type { HTProductData } from "../catalog/HTProductData";
import { HTComponentDivider } from "../kit/HTComponentDivider";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/**
 * Picked from the item's own props, so a change of type there carries over to both components
 * here.
 */
type Shared = Pick<HTBasketItemProps, "navigator" | "currencyCode">;

interface HTReplacedWithProductProps extends Shared {
  /**
   * The product as ordered; its replacement hangs on it as `replacedWith`. Without one, the lower
   * half is left out.
   */
  product: HTProductData;
}

/** What was ordered, and what comes instead. */
export const HTReplacedWithProduct = ({ product, ...shared }: HTReplacedWithProductProps) => (
  <View style={styles.box}>
    <View style={[styles.half, styles.ordered]}>
      <HTBasketItem {...shared} product={product} hideActions />
    </View>
    <View style={styles.triangle} />
    {product.replacedWith ? (
      <View style={styles.half}>
        <HTBasketItem {...shared} product={product.replacedWith} hideActions />
      </View>
    ) : null}
  </View>
);

interface ReplacedProductsProps extends Shared {
  products: readonly HTProductData[];
}

/**
 * Title and divider are drawn even for an empty list, so the caller has to check the length first,
 * as `HTOrderDetails` does. The keys are the codes of the ordered products, which must therefore
 * differ within the list.
 */
export const ReplacedProducts = ({ products, navigator, currencyCode }: ReplacedProductsProps) => (
  <>
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("ht_order_details_replacements")}
      </Text>
      {products.map((product) => (
        <HTReplacedWithProduct key={product.productCode} {...{ product, navigator, currencyCode }} />
      ))}
    </View>
    <HTComponentDivider />
  </>
);

/**
 * A box of no size whose borders meet makes the arrow: only the top border has a colour, so what
 * remains is a triangle pointing down, 16 wide and 8 high. It shares the colour of the upper half,
 * which thus seems to point at the lower one.
 */
const triangle = 8;

/**
 * `overflow` in `box` clips the coloured upper half to the rounded corners.
 */
const styles = StyleSheet.create({
  section: { gap: HTSpacing.level6, padding: HTSpacing.level8 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  box: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: HTSpacing.level6,
    borderColor: HTColors.indicatorBackground,
  },
  half: { paddingHorizontal: HTSpacing.level6 },
  ordered: { backgroundColor: HTColors.backgroundCanvas },
  triangle: {
    alignSelf: "center",
    width: 0,
    height: 0,
    borderTopWidth: triangle,
    borderTopColor: HTColors.backgroundCanvas,
    borderStartWidth: triangle,
    borderStartColor: "transparent",
    borderEndWidth: triangle,
    borderEndColor: "transparent",
  },
});
