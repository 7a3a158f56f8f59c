/*
 * Shows the price components side by side in the gallery: single amounts, a discounted pair, the
 * discount alone and the VAT message. The last state has a saving of only 2%, to show the pair
 * when there is little to tell.
 */
import { Discount } from "../Discount";
import type { Story } from "../gallery";
import { VATMessage } from "../VATMessage";
import { Price } from "./Price";
import { PriceDiscounted } from "./PriceDiscounted";

export default {
  title: "Prices",
  states: [
    { name: "Price", render: () => <Price price={129.5} /> },
    { name: "Whole, compact", render: () => <Price price={129} isCompact /> },
    { name: "Negative", render: () => <Price price={-5} /> },
    { name: "Discounted", render: () => <PriceDiscounted price={100} salePrice={71} /> },
    {
      name: "Discounted in one row",
      // The action does nothing, but it has to be there: without one the info button isn't drawn.
      // From 100 to 71 the saving is 29%.
      render: () => (
        <PriceDiscounted
          price={100}
          salePrice={71}
          showDiscountInline
          showVATMessage
          priceInfoAction={() => undefined}
        />
      ),
    },
    {
      name: "Discount",
      // Keeps the discount as wide as its content where the parent would stretch it.
      render: () => <Discount price={100} salePrice={71} style={{ alignSelf: "flex-start" }} />,
    },
    { name: "VATMessage", render: () => <VATMessage /> },
    { name: "Too little to say", render: () => <PriceDiscounted price={100} salePrice={98} /> },
  ],
} satisfies Story;
