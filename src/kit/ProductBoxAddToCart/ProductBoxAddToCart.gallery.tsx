/*
 * Registers the add-to-cart button in the component gallery, with one state that shows it in a
 * space the size of a tile's corner.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { ProductBoxAddToCart } from "./ProductBoxAddToCart";

/**
 * `satisfies` checks the shape against Story while the object keeps its own, narrower type.
 */
export default {
  title: "ProductBoxAddToCart",
  states: [
    {
      name: "In the corner of a tile",
      render: () => (
        <View style={{ width: 180, height: 60 }}>
          <ProductBoxAddToCart offerCode="oz00512v" price={249} navigator={galleryNavigator()} />
        </View>
      ),
    },
  ],
} satisfies Story;
