/*
 * Shows the warning in one state, whose message has markup because the component draws HTML.
 */
import type { Story } from "../gallery";
import { Warning } from "./Warning";

export default {
  title: "Warning",
  states: [
    {
      name: "Delay",
      render: () => <Warning message="Your order is late. <b>It will arrive tomorrow</b> before noon." />,
    },
  ],
} satisfies Story;
