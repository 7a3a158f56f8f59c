import { FoodRestaurantBox, type FoodRestaurantBoxProps } from "../../src/kit/FoodRestaurantBox";
import { FoodFavorite } from "./FoodFavorite";

/** A restaurant in a list, with its heart. */
export const OutletCard = (props: FoodRestaurantBoxProps) => (
  <FoodRestaurantBox {...props} pictureCorner={<FoodFavorite {...props.item} hitSlop={8} />} />
);
