/*
 * Shows the cart stepper in the gallery for one fixed offer, each state differing only in the
 * props laid over it.
 */
import type { Story } from "../gallery";
import { GroceryAddToCart, type GroceryAddToCartProps } from "./GroceryAddToCart";

/**
 * The props come last, so a state may replace the defaults before them.
 */
const stepper = (props: Partial<GroceryAddToCartProps>) => () => (
  <GroceryAddToCart pskuCode="p1" trackSource="plp" {...props} />
);

export default {
  title: "GroceryAddToCart",
  states: [
    { name: "On a tile", render: stepper({}) },
    { name: "Among last week's", render: stepper({ isReorderCarousel: true }) },
    { name: "In the cart", render: stepper({ isCartScreen: true }) },
    { name: "A gift", render: stepper({ freebieText: "Free" }) },
  ],
} satisfies Story;
