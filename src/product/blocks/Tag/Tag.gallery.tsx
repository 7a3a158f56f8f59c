/*
 * Puts four labels in the gallery: the general tag in a dark colour and in one too bright to be
 * used, and the two ready-made tags beside them.
 */
import type { Story } from "../../../kit/gallery";
import { BestSellerTag } from "../BestSellerTag";
import { TradeInTag } from "../TradeInBanner";
import { Tag } from "./Tag";

export default {
  title: "Tags",
  states: [
    { name: "In a dark colour", render: () => <Tag catalogTag="New in" catalogTagType="#17753A" /> },
    { name: "In one that is too bright", render: () => <Tag catalogTag="New in" catalogTagType="#FFEE00" /> },
    { name: "Best seller", render: () => <BestSellerTag /> },
    { name: "Trade-in", render: () => <TradeInTag /> },
  ],
} satisfies Story;
