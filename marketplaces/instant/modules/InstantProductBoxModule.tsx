import { View } from "react-native";
import type { Frame } from "../../../src/cms/CmsPage";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { ProductBox } from "../../../src/kit/ProductBox";
import { appStore } from "../../../src/store/appStore";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { InstantCatalogActions } from "../catalog/InstantCatalogActions";
import type { InstantHit } from "../catalog/InstantHit";

/** Products that come with their row. */
export interface InstantProducts extends Frame {
  products?: readonly InstantHit[];
  numPerRow?: number;
  /** The server's number of this row among the product rows of its listing. */
  instantProductsModuleIndex?: number;
}

/** One row of a listing's products. */
export function InstantProductBoxModule(inputs: ModuleInputs) {
  const { item, index, navigator, canonicalUrl, parentContext, displayType, isCardStyle } = inputs;
  const { products = [] } = item;
  const { numPerRow = products.length, instantProductsModuleIndex }: InstantProducts = item;
  const isColumn = numPerRow === 1;
  const marginEnd = ThemeManager.metrics.productBoxMargin(numPerRow);

  /** What goes with an added product shows as often as the listing allows; other pages have no place for it. */
  const [, catalogId] = /^catalog:(.+)/.exec(parentContext?.previousHitId ?? "") ?? [];
  const onProductBoxATC = (sku: string, quantity: number, url?: string) => {
    const { popupsSeen = 0, maxPopups = Number.POSITIVE_INFINITY } =
      appStore.getState()?.instantCatalog.plpPopupsMap[catalogId ?? ""] ?? {};
    if (!catalogId || popupsSeen >= maxPopups) return;
    const request = { sku, quantity, canonicalUrl: url };
    appStore.dispatch(InstantCatalogActions.getPostATCPopupCMS(catalogId, index, request));
  };

  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl}>
      <View style={[styles.row, !isCardStyle && styles.edges, isColumn && styles.column]}>
        {products.map((product, position) => (
          <ProductBox
            key={product.sku ?? position}
            item={product}
            navigator={navigator}
            parentContext={{ instantProductsModuleIndex, indexInRow: position + 1, ...parentContext }}
            numPerRow={numPerRow}
            displayType={displayType}
            analytics={inputs.analytics}
            isCardStyle
            // What already shows beneath a row stays there.
            onAddToCart={inputs.isInsert ? undefined : onProductBoxATC}
            style={!isColumn && position < products.length - 1 ? { marginEnd } : null}
          />
        ))}
      </View>
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  /** The widths of the tiles leave this much, which a listing leaves beside all of its rows. */
  edges: { paddingHorizontal: 6 },
  column: { flexDirection: "column" },
});
