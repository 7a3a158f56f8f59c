/*
 * Draws the heading and one `HTBasketItem` for each product, with thin lines between them and a
 * divider at the end. It only passes on what it is given: quantity callbacks and the busy record
 * go down to the lines, and the store goes to the heading's link. `hideActions` reaches both,
 * which turns a basket that can be changed into a plain list of what was ordered.
 */
import { View } from "react-native";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTOrderProductStatusCode } from "../../codes";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { HTAddMoreHeader } from "./HTAddMoreHeader";
import { HTBasketItem, type QuantityCallbacks } from "./HTBasketItem";

export interface HTBasketListProps extends QuantityCallbacks {
  products?: readonly HTProductData[];
  headerTitle: string;
  navigator: ScreenNavigator;
  /** By product. */
  isLoading?: Readonly<Record<string, boolean>>;
  storeCode?: string;
  currencyCode?: string;
  /** What has been ordered can't be changed here. */
  hideActions?: boolean;
  hideCount?: boolean;
}

/** What is in a basket or an order. */
export function HTBasketList(props: HTBasketListProps) {
  const { headerTitle, navigator, isLoading = {}, storeCode, currencyCode, hideActions, hideCount } = props;
  // Gives an array even when the prop is missing, so an empty list still shows its heading, with a
  // count of 0.
  const products = present(props.products);
  // Cancelled products are still drawn below but not counted: three lines with one cancelled give
  // 2. A product without a status counts.
  const counted = products.filter(({ statusCode }) => statusCode !== HTOrderProductStatusCode.CANCELED);
  // The product code is the React key and also the key into `isLoading`, so a code may stand only
  // once in the list.
  return (
    <>
      <View style={styles.section}>
        <HTAddMoreHeader
          productsCount={counted.length}
          headerTitle={headerTitle}
          hideActions={hideActions}
          hideCount={hideCount}
          navigator={navigator}
          storeCode={storeCode}
        />
        {products.map((product, index) => (
          <View key={product.productCode}>
            {index > 0 ? <View style={styles.line} /> : null}
            <HTBasketItem
              product={product}
              currencyCode={currencyCode}
              isLoading={isLoading}
              navigator={navigator}
              hideActions={hideActions}
              incrementItemQty={props.incrementItemQty}
              decrementItemQty={props.decrementItemQty}
            />
          </View>
        ))}
      </View>
      <HTComponentDivider />
    </>
  );
}

/**
 * The line begins 65 points from the start of the screen. The negative margin takes back the
 * section's padding, so that it runs right to the other edge.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: HTSpacing.level8, paddingVertical: HTSpacing.level4 },
  line: {
    alignSelf: "flex-end",
    width: "$screenWidth - 65",
    height: 1,
    marginEnd: -HTSpacing.level8,
    backgroundColor: HTColors.backgroundCanvas,
  },
});
