/*
 * Gallery entry that shows a row of four different badges, handed in as codes.
 */
import type { Story } from "../../../src/kit/gallery";
import { FoodBadges } from "./FoodBadges";

export default {
  title: "FoodBadges",
  states: [
    { name: "Several", render: () => <FoodBadges badges={["new", "top_rated", "spicy", "vegetarian"]} /> },
  ],
} satisfies Story;
