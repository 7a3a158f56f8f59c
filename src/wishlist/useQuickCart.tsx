import { useState } from "react";
import { I18n } from "../i18n/I18n";
import type { CatalogHit } from "../kit/ProductBox";
import { Toast } from "../kit/Toast";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** The sheet that confirms what went from a list into the cart. */
export function useQuickCart(_navigator: ScreenNavigator) {
  const [added, setAdded] = useState<Pick<CatalogHit, "offer_code" | "sku_config" | "name">>();
  const sheet = added ? (
    <Toast position="top" message={I18n.t("in_your_cart_message")} onHide={() => setAdded(undefined)} />
  ) : null;
  return { sheet, showQuickCart: setAdded };
}
