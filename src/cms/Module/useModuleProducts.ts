import { useEffect, useState } from "react";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CmsModuleItem } from "../CmsPage";
import { ModuleHelper } from "../ModuleHelper";
import type { ModuleProducts } from "../productQuery";
import { rowMemory } from "../rowMemory";
import { ModuleUtil } from "../StaticModuleTypes";

const none: ModuleProducts = { products: [], analytics: {} };

const isFetched = ({ type = "", productUrl, products }: CmsModuleItem) =>
  ModuleUtil.fetchesProducts({ type, productUrl }) && !(Marketplace.isInstant() && products?.length);

/** The products of the types that want them, asked for once for as long as the page lives. */
export function useModuleProducts(item: CmsModuleItem, storeCode?: string): ModuleProducts {
  const [memory] = useState(() => rowMemory(item, "products", () => ({ answer: none })));
  const [answer, setAnswer] = useState(memory.answer);
  const [query] = useState({ item, storeCode });
  useEffect(() => {
    if (!isFetched(query.item) || memory.answer.products.length > 0) return;
    let isMounted = true;
    void ModuleHelper.getModuleProducts(query.item, query.storeCode).then((fetched) => {
      memory.answer = fetched;
      if (isMounted) setAnswer(fetched);
    });
    return () => {
      isMounted = false;
    };
  }, [query, memory]);
  return answer;
}
