/*
 * Builds the list for a cart without lines: the header, a message with a button to the home tab,
 * the saved lines and the server's bottom modules.
 */
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { EmptyView } from "../../kit/EmptyView";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { CartBodyProps } from "./CartBody";
import { styles } from "./styles";
import { useCartList } from "./useCartList";

/** Nothing in the cart: what the shop proposes, or a kind word and the way on. */
export function EmptyCart(props: CartBodyProps) {
  const { listProps, header, savedLines, modulesAt } = useCartList(props);
  const proposals = modulesAt(StaticPageUtil.cmsPosition.BOTTOM);
  // Proposals and message exclude each other. With two modules at the bottom the data is empty and
  // the message has no row; with none, the single entry "message" gives one.
  const message = section({
    data: proposals.data?.length ? [] : ["message"],
    keyExtractor: String,
    renderItem: () => (
      <EmptyView
        type="EMPTY_CART"
        title={I18n.t("empty_cart_header")}
        message={I18n.t("empty_cart_message")}
        buttonText={I18n.t("empty_cart_button")}
        buttonAction={() => props.navigator.switchToTab(TabBarItemIndex.HOME)}
        style={styles.empty}
      />
    ),
  });
  return <CompoundFlatList {...listProps} compoundData={[header, message, ...savedLines, proposals]} />;
}
