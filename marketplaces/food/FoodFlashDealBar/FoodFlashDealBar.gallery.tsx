/*
 * Shows the deal bar in the gallery, once as plain information and once as a button.
 */
import type { Story } from "../../../src/kit/gallery";
import { FoodFlashDealBar } from "./FoodFlashDealBar";

/**
 * Counted from when the module loads; 25 hours make the time left run past a day.
 */
const endsAt = new Date(Date.now() + 25 * 3_600_000).toISOString();
const title = "<highlight>40% off</highlight> for a short time";

export default {
  title: "FoodFlashDealBar",
  isWide: true,
  states: [
    { name: "Plain", render: () => <FoodFlashDealBar title={title} endsAt={endsAt} /> },
    {
      name: "To press",
      render: () => <FoodFlashDealBar title={title} endsAt={endsAt} onPress={() => undefined} />,
    },
  ],
} satisfies Story;
