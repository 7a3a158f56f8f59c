import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { Story } from "../gallery";
import type { FoodOutlet } from "./FoodOutlet";
import { FoodRestaurantBox } from "./FoodRestaurantBox";

const navigator = {} as ScreenNavigator;
const press = () => undefined;

const outlet: FoodOutlet = {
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
    { name: "Open", render: () => <FoodRestaurantBox item={outlet} navigator={navigator} onPress={press} /> },
    {
      name: "Closed",
      render: () => (
        <FoodRestaurantBox
          item={{ ...outlet, isOperating: false, tag: undefined }}
          navigator={navigator}
          onPress={press}
        />
      ),
    },
  ],
} satisfies Story;
