/*
 * Shows the add-to-cart bar in the gallery in three states: plain, with plans chosen, and with the
 * cart full. One wrapper holds the quantity, as a product page would, and each state overrides
 * just the props it is about.
 */
import { useState } from "react";
import { CartActions } from "../../cart/CartActions";
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { AddToCartQuantity, type AddToCartQuantityProps } from "./AddToCartQuantity";

const offer = { offer_code: "oz00001v", sku_config: "Z00001V", price: 1299, sale_price: 844, stock: 5 };
const cartActions: AddToCartQuantityProps["cartActions"] = {
  addToCart: (...parameters) => {
    // The fourth parameter is the bar's callback. Calling it with true after a second ends the
    // loader and sets the quantity back.
    const [, , , onDone] = parameters;
    setTimeout(() => onDone?.(true), 1000);
    return CartActions.addToCart(...parameters);
  },
};

function Bar(props: Partial<AddToCartQuantityProps>) {
  const [quantity, setQuantity] = useState(1);
  return (
    <AddToCartQuantity
      cartActions={cartActions}
      offer={offer}
      quantity={quantity}
      onChangeQuantity={setQuantity}
      navigator={galleryNavigator()}
      itemsMap={{}}
      {...props}
    />
  );
}

export default {
  title: "AddToCartQuantity",
  isWide: true,
  states: [
    { name: "For one product", render: () => <Bar /> },
    {
      name: "With plans",
      // Two plans, so the caption counts 2.
      render: () => <Bar selectedAttachments={{ care: "1", cover: "2" }} />,
      shops: ["zarn"],
    },
    {
      name: "All there is in the cart",
      // A limit of 5 less the 5 in the cart leaves 0, which disables both buttons.
      render: () => <Bar itemsMap={{ [offer.offer_code]: { quantityTotal: 5, quantityMax: 5 } }} />,
    },
  ],
} satisfies Story;
