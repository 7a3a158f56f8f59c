/*
 * Draws one seller's offer as a card: seller, price, flags, delivery and rates on top, a panel of
 * details that unfolds, and two buttons. What the cart button says and whether it can be pressed
 * follows from three facts worked out at each draw: the deal is locked, the offer is in the cart,
 * or its stock is used up. Viewing is handed back to the caller, while adding goes through
 * useAddOffer, which also reports when it is busy.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Collapsible } from "../../../kit/Collapsible";
import { Image } from "../../../kit/Image";
import { PriceDiscounted } from "../../../kit/Price";
import type { ParentContext } from "../../../kit/ProductBox/ParentContext";
import { ProductFlag } from "../../../kit/ProductFlag";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useAppSelector } from "../../../store/AppHooks";
import { Seller } from "../../../stores/Seller";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { OfferData } from "../../ProductDetailData";
import { useFlurraDealIsLocked } from "../../useFlurraDealIsLocked";
import { DeliveryText } from "../DeliveryText";
import { ItemSpecifications } from "../ItemSpecifications";
import { SellerRates } from "./SellerRates";
import { styles } from "./styles";
import { useAddOffer } from "./useAddOffer";

export interface ProductOfferProps {
  /**
   * Its offer_code is what the cart is searched by.
   */
  offer: OfferData;
  /** The product's page shows this one. */
  isSelectedOffer: boolean;
  /**
   * Gets the whole offer; the card itself doesn't change which one is selected.
   */
  onViewOffer: (offer: OfferData) => void;
  /**
   * Used only beside a delivery estimate, so it has no effect on an offer without one.
   */
  deliveryCityName?: string;
  /**
   * Not read here; useAddOffer hands it on with the item that goes into the cart.
   */
  parentContext?: ParentContext;
  /**
   * Goes to the seller's block and, when an item is added, to the cart and the report.
   */
  storeCode?: string;
  /** For reports. */
  brand?: string;
  /**
   * Needed by the seller's block and, in the daily marketplace, by the step before adding.
   */
  navigator: ScreenNavigator;
}

/** What is good to know before buying from somebody else. */
const detailsOf = ({ warranty, is_returnable = true, stock_minimum_quantity: least = 1 }: OfferData) => ({
  [I18n.t("offer_returns")]: I18n.t(is_returnable ? "zarn_returnable_text" : "product_cannot_be_returned"),
  ...(warranty && { [I18n.t("offer_warranty")]: warranty }),
  ...(least > 1 && { [I18n.t("quantity")]: I18n.t("item_minimum_quantity", { quantityMin: least }) }),
});

/** One of those who sell a product: at what price, how reliably, and how soon. */
export function ProductOffer(props: ProductOfferProps) {
  const { offer, isSelectedOffer, onViewOffer, deliveryCityName, navigator } = props;
  // An offer that doesn't state its stock counts as having one left, so it can be bought.
  const { price, sale_price, estimated_delivery: estimate, flags, stock = 1 } = offer;
  // Opens the panel that detailsOf fills. There a missing is_returnable counts as returnable, a
  // warranty shows only if it has text, and a least quantity shows from 2 upwards: 3 gives a line,
  // 1 or none doesn't. The translated labels are the keys of that record, so two labels with the
  // same wording would end up as one line.
  const [showOfferDetails, setShowOfferDetails] = useState(false);
  // Reduced to true or false inside the selector, so a change in the item's quantity gives the
  // same result as before.
  const isInCart = useAppSelector(({ cart }) => Boolean(cart.itemsMap[offer.offer_code]));
  const isLocked = useFlurraDealIsLocked(offer.deal_starts, offer.deal_stock_gross, offer.deal_stock_net);
  // Gets all the props and picks those it needs.
  const { addToCart, isLoading } = useAddOffer(props);
  const isSoldOut = stock <= 0;
  // The lock comes first: a locked deal keeps its own title, and shows no tick, even when the
  // offer is in the cart. A sold-out offer has no title of its own and is told apart by its
  // colours.
  const title = isLocked ? "flurra_deal" : isInCart ? "added_to_cart" : "add_to_cart";
  const { tickInsideCircle, tick } = ThemeManager.icons;
  // Only a missing price hides the price; one of 0 is still drawn. The cart button is disabled by
  // a lock or by empty stock, but not by the offer being in the cart, so another press adds one
  // more.
  return (
    <View style={styles.card}>
      <View style={[styles.upper, isSelectedOffer && styles.selected]}>
        <Seller isShort offer={offer} navigator={navigator} storeCode={props.storeCode} />
        <View style={styles.row}>
          {price === undefined ? null : (
            <PriceDiscounted
              price={price}
              salePrice={sale_price}
              showDiscountInline
              discountStyle={styles.discount}
              style={styles.prices}
            />
          )}
          {isSelectedOffer ? (
            <Image
              source={tickInsideCircle()}
              accessibilityLabel={I18n.t("selected")}
              style={styles.selection}
            />
          ) : null}
        </View>
        <ProductFlag flags={flags} />
        {estimate ? (
          <DeliveryText
            inPdp
            estimated_delivery={estimate}
            cityName={deliveryCityName}
            isExpress={ProductFlag.isFbz(flags)}
            isPreOrder={ProductFlag.isPreOrder(flags)}
            style={styles.delivery}
          />
        ) : null}
        <SellerRates metrics={offer.partner_ratings_sellerlab?.metrics} />
        <Button
          title={I18n.t("offer_details")}
          accessibilityState={{ expanded: showOfferDetails }}
          onPress={() => setShowOfferDetails(!showOfferDetails)}
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
      <Collapsible isCollapsed={!showOfferDetails}>
        <View style={styles.details}>
          <ItemSpecifications specifications={detailsOf(offer)} />
        </View>
      </Collapsible>
      <View style={styles.buttons}>
        <Button
          title={I18n.t("view_offer")}
          onPress={() => onViewOffer(offer)}
          style={[styles.button, styles.viewButton]}
          textStyle={styles.viewText}
        />
        <Button
          title={I18n.t(title)}
          isLoading={isLoading}
          loaderColor={ThemeManager.colors.whiteColor()}
          disabled={isLocked || isSoldOut}
          onPress={addToCart}
          renderBefore={() => (isInCart && !isLocked ? <Image source={tick()} style={styles.tick} /> : null)}
          style={[styles.button, styles.cartButton, isLocked && styles.locked, isSoldOut && styles.disabled]}
          textStyle={[styles.cartText, isSoldOut && styles.disabledText]}
        />
      </View>
    </View>
  );
}
