import { I18n } from "../../../src/i18n/I18n";
import { HTEmptyList } from "../kit/HTEmptyList";

/** For as long as the server doesn't tell of an order. */
export const NoOrder = () => (
  <HTEmptyList
    msg={I18n.t("ht_tracking_no_order")}
    subMsg={I18n.t("ht_tracking_no_order_hint")}
    imageSources="emptyOrdersList"
  />
);
