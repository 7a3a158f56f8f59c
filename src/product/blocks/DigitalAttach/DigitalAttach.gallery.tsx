/*
 * Shows the plan chooser with a selection that really changes, and the tag in its two forms:
 * offering a plan and naming the one in the cart.
 */
import { useState } from "react";
import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import type { Attachments, SelectedAttachments } from "../../ProductDetailData";
import { DigitalAttachTag } from "../DigitalAttachTag";
import { DigitalAttach } from "./DigitalAttach";

/**
 * The key has to equal the offerCode passed below; under another code no groups would be found.
 */
const attachments: Attachments = {
  phone: [
    {
      code: "protection",
      name: "Accident protection",
      url: "/protection",
      options: [
        { sku: "1y", offer_code: "1y", title: "1 year", price: 59 },
        { sku: "2y", offer_code: "2y", title: "2 years", price: 119, sale_price: 99 },
      ],
    },
  ],
};

/**
 * Holds the selection, since DigitalAttach keeps none. It starts with "1y": a press on "2y"
 * replaces it, and a press on "1y" empties it.
 */
function Chosen() {
  const [selected, setSelected] = useState<SelectedAttachments>({ protection: "1y" });
  return (
    <DigitalAttach
      attachments={attachments}
      offerCode="phone"
      selectedAttachments={selected}
      onSelectAttachment={setSelected}
      navigator={galleryNavigator()}
    />
  );
}

export default {
  title: "DigitalAttach",
  isWide: true,
  states: [
    { name: "On a product's page", render: () => <Chosen />, shops: ["zarn"] },
    {
      name: "Under what was added to the cart",
      // Without a plan in the cart the tag offers one, from 59, the lower of the two plans'
      // prices.
      render: () => (
        <DigitalAttachTag
          productAttachments={attachments}
          offerCode="phone"
          currencyName="AED"
          navigator={galleryNavigator()}
        />
      ),
    },
    {
      name: "In the cart",
      // The plan held is enough here; the tag needs neither the list of plans nor an offer code.
      render: () => (
        <DigitalAttachTag
          cartAttachments={{ title: "2 years", unitPrice: 99 }}
          navigator={galleryNavigator()}
        />
      ),
    },
  ],
} satisfies Story;
