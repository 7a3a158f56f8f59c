/*
 * Gallery entry that shows the gift card in its two states, both built from one sample gift and
 * one shared navigator.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { CartFreebiesItem } from "./CartFreebiesItem";

const gift = {
  title: "Hardcover Notebook",
  description: "Free with carts from AED 250",
  cta: "Keep shopping",
  linkUrl: "/bestsellers",
  completionPct: 60,
  remainingValueToUnlock: "AED 100",
};
const navigator = galleryNavigator();

export default {
  title: "CartFreebiesItem",
  states: [
    { name: "On its way", render: () => <CartFreebiesItem item={gift} navigator={navigator} /> },
    {
      name: "Unlocked",
      // The spread keeps completionPct at 60, but isUnlocked takes precedence in the cards, so no
      // progress is drawn here.
      render: () => (
        <CartFreebiesItem item={{ ...gift, isUnlocked: true }} navigator={navigator} showUnlockAnimation />
      ),
    },
  ],
} satisfies Story;
