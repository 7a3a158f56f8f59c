/*
 * Shows a shelf's products in a modal, two to a row, and reports each row once as seen. The
 * products are cut into rows first, and the list, the tracking and the drawing all go by those
 * rows, so a row's index means the same in each. Rows are reported from two sides, an effect on
 * opening and the list's visibility callback, and a shared set of row indexes keeps them from
 * counting one twice.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { OptimizedFlatList } from "../../../../src/kit/OptimizedFlatList";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { type ParentContext, ProductBox } from "../../../../src/kit/ProductBox";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantModalHeader } from "../../InstantModalHeader";
import type { InstantHit } from "../InstantHit";

export interface Bestsellers {
  title?: string;
  products?: readonly InstantHit[];
  /** With the asset and the widget that the customer came from. */
  parentContext?: ParentContext & { ac?: string; wc?: string };
}

const PER_ROW = 2;

/** All products of one shelf of bestsellers. */
export function InstantBestsellersScreen(props: ScreenProps & Bestsellers) {
  const { navigator, title, products = [], parentContext } = props;
  // Five products make Math.ceil(5 / 2) = 3 rows: 0 to 1, 2 to 3, and a last one with product 4
  // alone, since slice stops at the end. No products make no rows.
  const rows = Array.from({ length: Math.ceil(products.length / PER_ROW) }, (_, row) =>
    products.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );
  // A ref keeps the set over renders, and adding to it causes no new render. It starts empty again
  // when the screen is next mounted.
  const reported = useRef(new Set<number>());
  const trackRow = (isSeen: boolean, row: number) => {
    // Rows that leave the view are passed over, and so are those that come back into it after they
    // were reported.
    if (!isSeen || reported.current.has(row)) return;
    reported.current.add(row);
    const { wc, ac, previousHitId: phid = "" } = parentContext ?? {};
    // A product's own ix wins, and index fills in where it is undefined. The index has to be taken
    // out first, because the default reads it. The fallback to an empty list covers a row that
    // isn't there, such as row 1 of a shelf with two products.
    for (const { index, ix = index, sku } of rows[row] ?? []) {
      AnalyticsZAT.track("product_impression", { ix, sku, wc, ac, phid });
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: in sight as the screen opens
  useEffect(() => {
    for (const row of [0, 1]) trackRow(true, row);
  }, []);

  const close = () => void navigator.dismissModal();
  const { metrics } = ThemeManager;
  return (
    <View style={styles.screen}>
      <InstantModalHeader title={title} onClose={close} />
      <OptimizedFlatList
        data={rows}
        offsetHeader="none"
        initialVisibleItems={6}
        initialItemHeight={metrics.screenHeight() / 3}
        disableVirtualization
        waitForInteraction
        onItemVisibilityChange={trackRow}
        contentContainerStyle={styles.list}
        renderItem={({ item: row }) => (
          <View style={[styles.row, { gap: metrics.productBoxMargin(PER_ROW) }]}>
            {row.map((product) => (
              <ProductBox
                key={product.sku}
                item={product}
                navigator={navigator}
                numPerRow={PER_ROW}
                displayType="bestsellers"
                isCardStyle
                parentContext={parentContext}
                context={{ widgetCode: parentContext?.wc, assetCode: parentContext?.ac }}
              />
            ))}
          </View>
        )}
      />
      <PrimaryButton title={I18n.t("CONTINUE_SHOPPING")} onPress={close} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeight", backgroundColor: "$instantScreensBGColor" },
  list: { paddingVertical: 8 },
  row: { flexDirection: "row", paddingHorizontal: 6, paddingBottom: 8 },
  button: { marginHorizontal: 16, marginTop: 8, marginBottom: "$safeAreaBottomSpacing + 16" },
});
