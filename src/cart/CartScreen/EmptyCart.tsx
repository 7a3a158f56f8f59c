import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { EmptyView } from "../../kit/EmptyView";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { CartBodyProps } from "./CartBody";
import { CartHeader } from "./CartHeader";
import { styles } from "./styles";
import { useCartList } from "./useCartList";

const { BOTTOM } = StaticPageUtil.cmsPosition;

/** Nothing in the cart: what the shop proposes, or a kind word and the way on. */
export function EmptyCart(props: CartBodyProps) {
  const { navigator } = props;
  const { list, viewabilityConfigCallbackPairs, modules, modulesAt } = useCartList(props);
  return (
    <CompoundFlatList
      ref={list}
      offsetHeader="statusbar"
      isKeyboardAware
      viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
      compoundData={[
        section({ keyExtractor: () => "header", renderItem: () => <CartHeader {...props} /> }),
        section({
          data: modulesAt(BOTTOM).length > 0 ? [] : ["message"],
          renderItem: () => (
            <EmptyView
              type="EMPTY_CART"
              title={I18n.t("empty_cart_header")}
              message={I18n.t("empty_cart_message")}
              buttonText={I18n.t("empty_cart_button")}
              buttonAction={() => navigator.switchToTab(TabBarItemIndex.HOME)}
              style={styles.empty}
            />
          ),
        }),
        modules(BOTTOM),
      ]}
    />
  );
}
