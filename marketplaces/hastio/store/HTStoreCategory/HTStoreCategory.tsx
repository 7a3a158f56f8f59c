/*
 * Puts the shelves of a store on a screen and adds a footer for the basket once it holds a
 * product. The basket is fetched through one hook here and given to both the shelves and the
 * footer, so the two show the same state.
 */
import { View } from "react-native";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { HTViewCartFooter } from "../../basket/HTViewCartFooter";
import { useHTBasket } from "../../basket/useHTBasket";
import type { HTSuperCategory } from "../../catalog/HTWidgetData";
import { HTCategoryTabs } from "../HTCategoryTabs";
import { styles } from "../styles";
import { useHTStoreInfo } from "../useHTStoreInfo";

export interface HTStoreCategoryProps extends ScreenProps {
  storeCode: string;
  categoryItem?: Partial<HTSuperCategory>;
}

/** The shelves of one store. */
export const HTStoreCategory: ScreenComponent = (props: HTStoreCategoryProps) => {
  const { storeCode, categoryItem, navigator } = props;
  const basket = useHTBasket({ storeCode, navigator });
  // The store is undefined until its record arrives. The shelves don't wait for it, and no banner
  // about opening shows meanwhile.
  const { store } = useHTStoreInfo(storeCode, navigator);
  return (
    <View style={styles.screen}>
      <HTCategoryTabs
        {...basket}
        categoryItem={categoryItem}
        storeCode={storeCode}
        navigator={navigator}
        storeOperationality={store?.operationality}
      />
      {basket.basket?.products?.length ? (
        <HTViewCartFooter basket={basket.basket} navigator={navigator} />
      ) : null}
    </View>
  );
};

// The bar keeps its own space, so the search bar starts below it and not underneath.
HTStoreCategory.options = () => ({ topBar: { drawBehind: false, title: { text: "" } } });
