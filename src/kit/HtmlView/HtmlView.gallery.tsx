/*
 * Two gallery states of HtmlView draw the same offer, which mixes styled tags, a break, a link and
 * a list: once in full, once held to a single line.
 */
import type { Story } from "../gallery";
import { HtmlView } from "./HtmlView";

const offer =
  "Save <highlight>20%</highlight> with <b>code TEN</b>.<br>Was <s>100.00</s>, <error>2 left</error>. " +
  '<a href="/terms">See the terms</a><ul><li>Free delivery</li><li>Easy returns</li></ul>';

export default {
  title: "HtmlView",
  states: [
    { name: "Offer", render: () => <HtmlView value={offer} onLinkPress={() => undefined} /> },
    { name: "One line", render: () => <HtmlView value={offer} nodeComponentProps={{ numberOfLines: 1 }} /> },
  ],
} satisfies Story;
