/*
 * Shows the restaurant tile open and closed, both from one sample that is exported for use
 * elsewhere.
 */
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import type { FoodOutlet } from "./FoodOutlet";
import { FoodRestaurantBox } from "./FoodRestaurantBox";

const press = () => undefined;

/**
 * Has no operatingStatusCode, which counts as open. The tile does not draw the fee; "Free
 * delivery" comes from the tag.
 */
export const outlet: FoodOutlet = {
  outletCode: "smoke-salt-burgers",
  name: "Smoke & Salt Burgers",
  bannerImageKey: "smoke-salt-burgers",
  cuisines: ["Burgers"],
  tag: "30% off your order",
  ratingScore: 4.6,
  ratingCount: 1200,
  priceRange: "$$",
  delivery: { time: "25-35", fee: 0, tag: "Free delivery" },
};

export default {
  title: "FoodRestaurantBox",
  states: [
    {
      name: "Open",
      render: () => <FoodRestaurantBox item={outlet} navigator={galleryNavigator()} onPress={press} />,
    },
    {
      name: "Closed",
      // Any code other than "open" closes the restaurant, which adds the overlay and takes the
      // delivery time away.
      render: () => (
        <FoodRestaurantBox
          item={{ ...outlet, operatingStatusCode: "closed", tag: undefined }}
          navigator={galleryNavigator()}
          onPress={press}
        />
      ),
    },
  ],
} satisfies Story;
