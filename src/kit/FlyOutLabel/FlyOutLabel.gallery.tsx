/*
 * Shows the ribbon in its instant look, its dartex look and the form for lists.
 */
import type { Story } from "../gallery";
import { FlyOutLabel } from "./FlyOutLabel";

/**
 * Holds markup, because the label passes it to HtmlView.
 */
const soon = { estimation_text: "in <b>15 minutes</b>" };

export default {
  title: "FlyOutLabel",
  states: [
    { name: "From the instant shop", render: () => <FlyOutLabel isInstant data={soon} /> },
    { name: "By the shop's riders", render: () => <FlyOutLabel data={soon} /> },
    { name: "In a list", render: () => <FlyOutLabel isListView data={soon} /> },
  ],
} satisfies Story;
