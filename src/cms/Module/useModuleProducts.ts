import { useEffect, useState } from "react";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CmsModuleItem } from "../CmsPage";
import { ModuleHelper } from "../ModuleHelper";
import type { ModuleProducts } from "../productQuery";
import { ModuleUtil } from "../StaticModuleTypes";

const none: ModuleProducts = { products: [], analytics: {} };

const isFetched = ({ type = "", productUrl, products }: CmsModuleItem) =>
  ModuleUtil.fetchesProducts({ type, productUrl }) && !(Marketplace.isInstant() && products?.length);

/** The products of the types that want them, asked for once for as long as the row lives. */
export function useModuleProducts(item: CmsModuleItem, storeCode?: string): ModuleProducts {
  const [answer, setAnswer] = useState(none);
  const [query] = useState({ item, storeCode });
  useEffect(() => {
    if (!isFetched(query.item)) return;
    let isMounted = true;
    void ModuleHelper.getModuleProducts(query.item, query.storeCode).then((fetched) => {
      if (isMounted) setAnswer(fetched);
    });
    return () => {
      isMounted = false;
    };
  }, [query]);
  return answer;
}
