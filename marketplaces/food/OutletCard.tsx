import { FoodRestaurantBox, type FoodRestaurantBoxProps } from "../../src/kit/FoodRestaurantBox";
import { About } from "../../src/kit/Touchable";
import { FoodFavorite } from "./FoodFavorite";

/** A restaurant in a list, with its heart. */
export const OutletCard = (props: FoodRestaurantBoxProps) => (
  <FoodRestaurantBox
    {...props}
    pictureCorner={
      <About value={props.item.name}>
        <FoodFavorite {...props.item} hitSlop={8} />
      </About>
    }
  />
);
