/*
 * Shows a replacement item in the gallery in two states, an exchange and a changed quantity.
 * `Change` holds the answer that a screen would hold, so choosing an option feeds back into the
 * item and can be seen.
 */
import { useState } from "react";
import type { Story } from "../../../src/kit/gallery";
import { galleryNavigator } from "../../../src/kit/galleryNavigator";
import type { HTAdjustmentRequest, HTAdjustmentResponse } from "../orders/HTOrderData";
import { HTReplacementItem } from "./HTReplacementItem";

/**
 * With a qty of 3 here and of 2 in the second story, the quantity tag goes from x3 to x2.
 */
const product = {
  productCode: "bread",
  name: "White toast",
  size: "600 g",
  price: 5,
  priceDiscount: -1.25,
  qty: 3,
};
const navigator = galleryNavigator();

function Change({ type, details }: { type: string; details?: HTAdjustmentRequest["adjustmentDetails"] }) {
  // Starts without an answer, so each story opens undecided. The product code handed to the
  // callback is ignored, as there is one product.
  const [answer, setAnswer] = useState<HTAdjustmentResponse>();
  const request = {
    productCode: "bread",
    adjustmentCode: "1",
    adjustmentType: type,
    adjustmentDetails: details,
  };
  return (
    <HTReplacementItem
      product={product}
      adjustmentRequest={request}
      answer={answer}
      saveProductAdjustments={(_, given) => setAnswer(given)}
      navigator={navigator}
    />
  );
}

const alternatives = [
  { productCode: "rye", name: "Rye bread", size: "500 g", price: 7, qty: 3 },
  { productCode: "pita", name: "Arabic bread", size: "6 pcs", price: 3, qty: 3 },
];

export default {
  title: "HTReplacementItem",
  states: [
    { name: "Others instead", render: () => <Change type="exchange" details={{ alternatives }} /> },
    { name: "Fewer of them", render: () => <Change type="edit" details={{ qty: 2 }} /> },
  ],
} satisfies Story;
