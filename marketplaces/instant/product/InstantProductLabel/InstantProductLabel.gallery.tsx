/*
 * Shows the product label and the special price tag in four states for the component gallery. The
 * samples below are shared: a change to `config` or to `vip` alters two states each.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { InstantPriceDetailsTag } from "../InstantPriceDetailsTag";
import { InstantProductLabel } from "./InstantProductLabel";

const navigator = galleryNavigator();
const infoIcon = "/net/cdn.zarn.example/emoji/2139.png";
const config = { text: "<b>Big deal</b>, today only" };
const vip = { price: 12.5, popupDetails: { title: "Members pay less" } };

export default {
  title: "InstantProductLabel",
  states: [
    {
      name: "With an explanation",
      render: () => (
        <InstantProductLabel
          navigator={navigator}
          label={{ type: "discount", bgColorV2: ["#C62F2F", "#E46A1E"], infoIcon, config }}
        />
      ),
    },
    {
      name: "A word",
      // Without an `infoIcon` the label is a plain View and needs no navigator. A lone `bgColor`
      // gives it a flat ground, where the two colours above make a gradient.
      render: () => <InstantProductLabel label={{ type: "generic", bgColor: "#2F56C9", config }} isPLP />,
    },
    {
      name: "A price for some",
      render: () => <InstantPriceDetailsTag navigator={navigator} vipPriceDetails={vip} />,
    },
    {
      name: "On a product's page",
      render: () => <InstantPriceDetailsTag navigator={navigator} vipPriceDetails={vip} isPDP />,
    },
  ],
} satisfies Story;
