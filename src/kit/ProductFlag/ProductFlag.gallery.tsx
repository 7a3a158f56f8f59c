/*
 * Gallery examples of the product badges: one flag, two competing flags, and the large form with
 * info marks.
 */
import type { Story } from "../gallery";
import { ProductFlag } from "./ProductFlag";

export default {
  title: "ProductFlag",
  states: [
    { name: "Express", render: () => <ProductFlag flags={["fbz"]} /> },
    { name: "Branded express", render: () => <ProductFlag flags={["fbz", "dartex"]} /> },
    {
      name: "Large, with its meaning",
      // Two badges are needed to see the explanation switch between them and its pointer move.
      render: () => <ProductFlag flags={["fbz", "global"]} isBig showToolTip />,
    },
  ],
} satisfies Story;
