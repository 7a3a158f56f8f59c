/*
 * Renders a cart item as a read-only order line, as a bundle or a single item depending on its
 * kind, and derives the list key for it.
 */
import { BundleItem } from "../cart/BundleItem";
import type { CartItemData } from "../cart/CartData";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { OrderItem, type OrderItemProps } from "../orders/OrderItem";

interface Props
  extends Pick<
    OrderItemProps,
    | "showReturnability"
    | "showDeliveryTime"
    | "showOrderEstimatedDelivery"
    | "showFastShippingMessage"
    | "style"
  > {
  item: CartItemData;
  navigator: ScreenNavigator;
}

/**
 * The offer code wins. Lines with neither code share the empty key.
 */
export const keyOfLine = ({ offerCode, bundleCode }: CartItemData): string => offerCode || bundleCode || "";

/** A line of an order, only to be read. */
export function OrderLine({ item, navigator, showDeliveryTime = false, ...shown }: Props) {
  // Goes to both branches; the remaining display options reach single items only.
  const fixed = { navigator, isClickable: false, showDeliveryTime };
  return item.kind === "bundle" ? (
    <BundleItem {...fixed} showSeller bundle={item} />
  ) : (
    <OrderItem {...fixed} {...shown} item={item} />
  );
}
