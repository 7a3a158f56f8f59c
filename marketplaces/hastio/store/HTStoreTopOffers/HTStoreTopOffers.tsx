/*
 * Shows the products it is given in a wrapping grid, with a cart footer once the basket holds
 * something. The products come ready in the props and are not searched for here; what is fetched
 * is the basket. The basket's state and its two quantity functions go to the cards when a store
 * code is known.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { HTViewCartFooter } from "../../basket/HTViewCartFooter";
import { useHTBasket } from "../../basket/useHTBasket";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTProductCardRegular } from "../../product/HTProductCardRegular";
import { styles } from "../styles";

export interface StoreOffers {
  products: readonly HTProductData[];
  /** Without it the products are there to look at. */
  storeCode?: string;
  title?: string;
}

export interface HTStoreTopOffersProps extends ScreenProps {
  data: StoreOffers;
}

/** All products of a row. */
export const HTStoreTopOffers: ScreenComponent = ({ data, navigator }: HTStoreTopOffersProps) => {
  // useHTBasket takes a string, so an absent code becomes an empty one, which also counts as false
  // below.
  const { products, storeCode = "" } = data;
  const { basket, isLoading, fetchBasket, incrementItemQty, decrementItemQty } = useHTBasket({
    storeCode,
    navigator,
  });
  useEffect(() => void fetchBasket(), [fetchBasket]);
  // Without a store code this is the empty string, and spreading that into the card adds no props.
  const operations = storeCode && { navigator, basket, isLoading, incrementItemQty, decrementItemQty };
  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.offers}>
        {products.map((product) => (
          <HTProductCardRegular key={product.productCode} product={product} {...operations} />
        ))}
      </ScrollView>
      {basket?.products?.length ? <HTViewCartFooter basket={basket} navigator={navigator} /> : null}
    </View>
  );
};

HTStoreTopOffers.options = ({ data }) => ({
  topBar: { drawBehind: false, title: { text: (data as StoreOffers).title ?? "" } },
});
