import { ApiClient } from "../../../../src/api/ApiClient";
import { ModuleHelper } from "../../../../src/cms/ModuleHelper";
import { presentTexts } from "../../../../src/utils/presentTexts";

interface MyItemsData {
  /** What the customer often buys. */
  sku_list?: readonly (string | null)[] | null;
  /** For who has bought nothing yet. */
  promo_banner?: { image_url?: string | null; link_url?: string | null } | null;
}

export const DailyMyItemsService = {
  getMyItems: () => ApiClient.get<MyItemsData | null>("/_svc/customer-v1/customer/frequent-items"),
};

/** The products that the customer often buys. Where the catalog fails there are none. */
export async function getMyProducts() {
  const { data } = await DailyMyItemsService.getMyItems();
  const skus = presentTexts(data?.sku_list);
  const { products } = skus.length > 0 ? await ModuleHelper.getModuleProducts({ skus }) : { products: [] };
  return { data: { products, banner: data?.promo_banner ?? {} } };
}
