import type { HTProductData } from "../catalog/HTProductData";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { HTWidgetType } from "../codes";

/** Stores one below another, of which there may be hundreds. */
const long: readonly (string | undefined)[] = [HTWidgetType.StoreList];

/** Drawn by the row that is made of it. */
const hidden: readonly (string | undefined)[] = [HTWidgetType.QueryResults];

const isProduct = (widget: object): widget is HTProductData => "productCode" in widget;

/** What the list draws, screen by screen: a long list of stores is a row for each of them. */
export function rowsOf(modules: readonly HTWidgetData[]): readonly HTWidgetData[] {
  return modules.flatMap((widget): readonly HTWidgetData[] => {
    if (hidden.includes(widget.type)) return [];
    // Some servers put products among the widgets.
    if (isProduct(widget)) return [{ type: HTWidgetType.ProductModule, products: [widget] }];
    if (!long.includes(widget.type)) return [widget];
    const { moduleHeader, ...rest } = widget;
    return (widget.stores ?? []).map((store, index) => ({
      ...rest,
      ...(index === 0 && { moduleHeader }),
      stores: [store],
    }));
  });
}
