/*
 * Lists sample states of the gift slider and of the two small tags, each a name with a function
 * that draws it. The slider gets two gifts: one that can be had, and one with `isUnlocked: false`
 * and its condition as a text. No `isActiveScreen` is passed, so the slider reports no impressions
 * here.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { InstantDiscountTag } from "../InstantDiscountTag";
import { InstantFreebieTag } from "../InstantFreebieTag";
import { InstantFreebiesList } from ".";

const navigator = galleryNavigator();
/**
 * Spread into both gifts; each adds a `freebieCode` of its own, which the slider takes as its
 * React key.
 */
const gift = { title: "A sweet surprise", subtitle: "Swirl Lollipops", tag: "Free" };

export default {
  title: "InstantFreebiesList",
  states: [
    {
      name: "Earned, and not yet",
      render: () => (
        <InstantFreebiesList
          navigator={navigator}
          freebies={[
            { ...gift, freebieCode: "a", statusText: "Yours with this product", statusTextColor: "#17753A" },
            { ...gift, freebieCode: "b", isUnlocked: false, shortApplicabilityMessage: "With two of them" },
          ]}
        />
      ),
    },
    { name: "On a line of the cart", render: () => <InstantFreebieTag text="Free" /> },
    { name: "A discount", render: () => <InstantDiscountTag discountPercent={15} /> },
    { name: "On a product's page", render: () => <InstantDiscountTag discountPercent={15} isPDP /> },
  ],
} satisfies Story;
