/*
 * Joins the general order line with the buttons that change it in the cart. The product part is
 * left to OrderItem, and the buttons go in as its children with the values of the item spread over
 * their props. Which shop is running decides the frame and the fast shipping message. The
 * component is memoized with a shallow comparison, so a change to an item shows only if it arrives
 * as a new object.
 */
import { memo } from "react";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ProductFlag } from "../../kit/ProductFlag";
import { About } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { OrderItem } from "../../orders/OrderItem";
import type { CustomerState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import type { CartItemData } from "../CartData";
import { CartItemButtons } from "../CartItemButtons";

export interface CartItemProps {
  item: CartItemData;
  /** It is saved for later. */
  isSavedCart?: boolean;
  navigator: ScreenNavigator;
  /**
   * Only a signed-in customer is offered the move to the wishlist.
   */
  customerStatus?: CustomerState;
  parentContext?: ParentContext;
}

/** A product in the cart, with what can be done about it. */
export const CartItem = memo(function CartItem(props: CartItemProps) {
  const { item, isSavedCart, navigator, customerStatus, parentContext } = props;
  // OrderItem's own quantity is switched off because the buttons show it. They are left out
  // entirely when the item's flags hide the controls. A group bound takes precedence over the
  // item's own: 4 against 6 gives 4, while a missing or zero one falls through to quantityMax. The
  // title in About ends up in the buttons' labels, as in "Remove: Lamp".
  return (
    <OrderItem
      item={item}
      navigator={navigator}
      parentContext={parentContext}
      showQuantity={false}
      showReturnability
      showFastShippingMessage={Marketplace.isZarn()}
      isCart
      style={Marketplace.isDaily() ? styles.dailyItem : styles.item}
    >
      {ProductFlag.isHideControls(item.flags) ? null : (
        <About value={item.title}>
          <CartItemButtons
            code={item.offerCode ?? ""}
            items={[item]}
            skuConfig={item.skuConfig}
            sku={item.sku}
            quantity={item.quantity}
            quantityMin={item.quantityMin}
            quantityMax={amountOf(item.quantityMaxGroup) || item.quantityMax}
            isSavedCart={isSavedCart}
            customerStatus={customerStatus}
            dailyItemStatus={item.status}
            dailyDeliverySlotGroupIx={item.deliverySlotGroupIx}
            navigator={navigator}
            parentContext={parentContext}
            style={styles.buttons}
          />
        </About>
      )}
    </OrderItem>
  );
});

/**
 * Daily lines have no top border, because the bottom border of the line before already separates
 * them; with both, the edge would be twice as thick.
 */
const styles = StyleSheet.create({
  item: { marginTop: 10 },
  /** The lines form one box. */
  dailyItem: {
    marginHorizontal: "$edgeSpacing",
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: "$borderColor",
  },
  buttons: { marginTop: 10 },
});
