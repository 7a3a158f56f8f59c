/*
 * Shows the tag in two gallery states, one with both colours given and one that falls back to the
 * theme's defaults.
 */
import type { Story } from "../gallery";
import { DealTag } from "./DealTag";

export default {
  title: "DealTag",
  states: [
    {
      name: "In the server's colours",
      render: () => (
        <DealTag dealTag={{ text: "Big deal", tag_color: "#CF3340", tag_text_color: "#FFFFFF" }} />
      ),
    },
    { name: "Without any", render: () => <DealTag dealTag={{ text: "Big deal" }} /> },
  ],
} satisfies Story;
