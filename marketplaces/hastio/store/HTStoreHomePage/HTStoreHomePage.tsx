/*
 * Draws a store's page from three things loaded side by side: the store record, the rows of a
 * super_category search, and the basket. The store and its rows must both be there before
 * HTModuleWrapper appears; until then a loader or a message with a retry button takes its place.
 * What the basket hook returns is spread into the wrapper, and the cart footer hangs on the
 * basket's products alone.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { EmptyView } from "../../../../src/kit/EmptyView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { HTViewCartFooter } from "../../basket/HTViewCartFooter";
import { useHTBasket } from "../../basket/useHTBasket";
import { HTModuleWrapper } from "../../home/HTModuleWrapper";
import { HTLoader } from "../../kit/HTLoader";
import { styles } from "../styles";
import { useHTContentSearch } from "../useHTContentSearch";
import { useHTStoreInfo } from "../useHTStoreInfo";

export interface HTStoreHomePageProps extends ScreenProps {
  storeCode: string;
}

/** One store: who it is, what it sells, and what the customer has in its basket. */
export const HTStoreHomePage: ScreenComponent = ({ storeCode, navigator }: HTStoreHomePageProps) => {
  const { data, isLoading, error, dispatchContentSearch } = useHTContentSearch(navigator);
  const info = useHTStoreInfo(storeCode, navigator);
  const basket = useHTBasket({ storeCode, navigator });
  // Taken out of the result so that the effect depends on the function, not on the whole basket
  // object.
  const { fetchBasket } = basket;
  useEffect(() => void fetchBasket(), [fetchBasket]);
  const loadRows = () =>
    void dispatchContentSearch({ type: "super_category", page: 1, "f[store_code]": storeCode });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page shows one store
  useEffect(loadRows, []);

  // Asks again for what is lacking. The first test is for the store and not for info.error,
  // because an answer without a store sets no error.
  const retry = () => {
    if (!info.store) info.reload();
    if (error) loadRows();
  };
  if (isLoading || info.isLoading) return <HTLoader style={styles.loader} />;
  return (
    <View style={styles.screen}>
      {info.store && data ? (
        <HTModuleWrapper {...basket} modules={data} navigator={navigator} showHeaders store={info.store} />
      ) : (
        <EmptyView message={info.error || error} buttonAction={retry} style={styles.failure} />
      )}
      {basket.basket?.products?.length ? (
        <HTViewCartFooter basket={basket.basket} navigator={navigator} />
      ) : null}
    </View>
  );
};

HTStoreHomePage.options = () => ({ topBar: { drawBehind: false, title: { text: "" } } });
