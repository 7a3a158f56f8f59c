/*
 * Shows a bundle as it looks in the cart, and a single product as one of several to choose from,
 * for the component gallery. The data is fixed, and both states draw on the same cable.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { SimpleProductBox } from "../SimpleProductBox";
import { BundleItem } from "./BundleItem";

/**
 * Together with the cable this makes 99 + 21 = 120, the original price of the bundle below; at 108
 * it saves 12.
 */
const speaker = { offerCode: "oz00020v", title: "Portable Speaker", imageKey: "Z00020V_1", unitPrice: 99 };
const cable = { offerCode: "oz00034v", title: "USB-C Cable, 2 m", imageKey: "Z00034V_1", unitPrice: 21 };

export default {
  title: "BundleItem",
  isWide: true,
  states: [
    {
      name: "In the cart",
      render: () => (
        <BundleItem
          bundle={{
            bundleCode: "b1",
            kind: "bundle",
            items: [speaker, cable],
            quantity: 1,
            quantityMax: 4,
            unitPrice: 108,
            originalPrice: 120,
          }}
          navigator={galleryNavigator()}
          customerStatus="SIGNED_IN"
          showCartButtons
        />
      ),
    },
    {
      name: "SimpleProductBox, one of a choice",
      // Spread first, so that the price of 0 replaces the cable's own 21, which stays as the
      // original price.
      render: () => (
        <SimpleProductBox
          item={{ ...cable, unitPrice: 0, originalPrice: 21 }}
          isSingleItem
          isSelected
          onSelectItem={() => undefined}
        />
      ),
    },
  ],
} satisfies Story;
