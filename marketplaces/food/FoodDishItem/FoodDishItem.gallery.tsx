/*
 * Shows the dish row in two states for the gallery: with a delivery tag and a restaurant tag, and
 * with neither.
 */
import type { Story } from "../../../src/kit/gallery";
import { galleryNavigator } from "../../../src/kit/galleryNavigator";
import { FoodDishItem } from "./FoodDishItem";

/**
 * `dishName` is drawn as HTML, so its ampersand is an entity, while `name` is plain text.
 */
const dish = { dishName: "Mac &amp; Cheese", name: "Smoke & Salt Burgers", price: 32 };

export default {
  title: "FoodDishItem",
  isWide: true,
  states: [
    {
      name: "With its delivery",
      render: () => (
        <FoodDishItem
          navigator={galleryNavigator()}
          item={{ ...dish, delivery: { tag: "Free delivery" }, tag: "30% off your order" }}
        />
      ),
    },
    { name: "Plain", render: () => <FoodDishItem navigator={galleryNavigator()} item={dish} /> },
  ],
} satisfies Story;
