/*
 * Puts the bundle and the digital attachments of the chosen offer under each other. The row keeps
 * no state of its own: the selected attachments come in from the parent and each new selection
 * goes back through the callback. Buying a bundle goes through the cart actions that are handed
 * in.
 */
import { memo } from "react";
import { View } from "react-native";
import type { CartActions } from "../../../cart/CartActions";
import { Bundle } from "../../Bundle";
import { DigitalAttach } from "../../blocks/DigitalAttach";
import type { OfferData, SelectedAttachments } from "../../ProductDetailData";
import type { ProductPage } from "../page";

interface Props {
  page: ProductPage;
  offer: OfferData;
  cartActions: Pick<typeof CartActions, "addToCart">;
  selectedAttachments: SelectedAttachments;
  onSelectAttachment: (selected: SelectedAttachments) => void;
}

/** What can be bought together with the offer. */
export const ExtrasRow = memo(function ExtrasRow({
  page,
  offer,
  cartActions,
  selectedAttachments,
  onSelectAttachment,
}: Props) {
  const { product, navigator } = page;
  // Bundles are kept by offer code, with the entry "product" for offers without their own: for
  // offer "a" it is bundles.a, or else bundles.product.
  const { bundleStatic: bundles, attachments } = product;
  // Bundle is keyed by the offer and starts afresh with another one; DigitalAttach stays mounted.
  return (
    <View>
      <Bundle
        key={offer.offer_code}
        bundle={bundles?.[offer.offer_code] ?? bundles?.product}
        cartActions={cartActions}
        navigator={navigator}
        selectedOfferCode={offer.offer_code}
        selectedSkuConfig={product.sku}
        parentContext={page.parentContext}
        buyDisabled={page.flurraDealIsLocked}
        storeCode={page.storeCode}
      />
      <DigitalAttach
        attachments={attachments}
        offerCode={offer.offer_code}
        selectedAttachments={selectedAttachments}
        onSelectAttachment={onSelectAttachment}
        navigator={navigator}
      />
    </View>
  );
});
