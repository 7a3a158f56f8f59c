/*
 * Shows the product card in its variants, and its loading form, as gallery states. Card stands in
 * for the store: it keeps a quantity in local state, builds a basket from it on each render, and
 * hands the product card operations that step that quantity. Props of a state are spread last, so
 * they win over these defaults.
 */
import { useState } from "react";
import type { Story } from "../../../src/kit/gallery";
import { galleryNavigator } from "../../../src/kit/galleryNavigator";
import type { HTBasketData } from "../basket/HTBasketData";
import { HTProductCardRegular, type HTProductCardRegularProps } from "./HTProductCardRegular";
import { HTProductSkeletonLoader } from "./HTProductSkeletonLoader";

const product = {
  productCode: "milk",
  name: "Full-Fat Milk",
  size: "1 L",
  images: ["https://cdn.zarn.example/sq/Z01012G_1.png"],
  price: 10,
  discountedPrice: 8,
  priceDiscount: -2,
  maxQty: 3,
};

function Card(props: Partial<HTProductCardRegularProps>) {
  const [qty, setQty] = useState(0);
  // At zero the line is left out rather than kept with qty 0, so the card finds nothing held and
  // shows its plus.
  const basket = { checkoutSessionCode: "", products: qty > 0 ? [{ ...product, qty }] : [] } as HTBasketData;
  const change = (step: number) => async () => {
    setQty(qty + step);
    return basket;
  };
  return (
    <HTProductCardRegular
      product={product}
      navigator={galleryNavigator()}
      basket={basket}
      isLoading={{}}
      incrementItemQty={change(1)}
      decrementItemQty={change(-1)}
      {...props}
    />
  );
}

export default {
  title: "HTProductCardRegular",
  states: [
    { name: "On a shelf", render: () => <Card /> },
    { name: "Slim", render: () => <Card variant="slim" /> },
    {
      name: "To choose from",
      // A quantity on the product itself is what the showQty tag reads, here "x2"; a selectable
      // card has no stepper.
      render: () => <Card variant="selectable" isSelected showQty product={{ ...product, qty: 2 }} />,
    },
    { name: "Loading", render: () => <HTProductSkeletonLoader /> },
  ],
} satisfies Story;
