import { ScrollView } from "react-native";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTProductCardRegular } from "../../product/HTProductCardRegular";
import { styles } from "../styles";

export interface HTStoreTopOffersProps extends ScreenProps {
  data: { products: readonly HTProductData[] };
}

/** All products of a row, to look at. */
export const HTStoreTopOffers: ScreenComponent = ({ data }: HTStoreTopOffersProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.offers}>
    {data.products.map((product) => (
      <HTProductCardRegular key={product.productCode} product={product} />
    ))}
  </ScrollView>
);

HTStoreTopOffers.options = () => ({ topBar: { drawBehind: false } });
