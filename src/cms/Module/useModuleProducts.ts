import { useEffect, useReducer } from "react";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CmsModuleItem } from "../CmsPage";
import { ModuleHelper } from "../ModuleHelper";
import type { ModuleProducts } from "../productQuery";
import { rowMemory } from "../rowMemory";
import { ModuleUtil } from "../StaticModuleTypes";

interface Fetched extends ModuleProducts {
  /** They have been asked for and may still come. */
  isLoading: boolean;
  request?: Promise<void>;
}

const isFetched = ({ type = "", productUrl, products }: CmsModuleItem) =>
  ModuleUtil.fetchesProducts({ type, productUrl }) && !(Marketplace.isInstant() && products?.length);

/** The products of the types that want them, asked for once for as long as the page lives. */
export function useModuleProducts(
  item: CmsModuleItem,
  storeCode?: string,
  isWanted = isFetched(item),
): Readonly<Fetched> {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // A row whose type wants none may hold a component that does.
  const fetched = rowMemory<Fetched>(item, isWanted ? "products" : "no products", () => ({
    products: [],
    analytics: {},
    isLoading: isWanted,
  }));
  useEffect(() => {
    if (!fetched.isLoading) return;
    let isMounted = true;
    fetched.request ??= ModuleHelper.getModuleProducts(item, storeCode).then((answer) => {
      Object.assign(fetched, answer, { isLoading: false });
    });
    void fetched.request.then(() => {
      if (isMounted) redraw();
    });
    return () => {
      isMounted = false;
    };
  }, [item, storeCode, fetched]);
  return fetched;
}
