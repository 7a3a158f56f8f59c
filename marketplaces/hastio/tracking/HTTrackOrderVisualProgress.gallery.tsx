/*
 * Lists the progress row once for each of five order statuses, using the status itself as the name
 * of the state.
 */
import type { Story } from "../../../src/kit/gallery";
import { HTTrackOrderVisualProgress } from "./HTTrackOrderVisualProgress";

export default {
  title: "HTTrackOrderVisualProgress",
  states: ["placed", "preparing", "delivering", "delivered", "canceled"].map((status) => ({
    name: status,
    render: () => <HTTrackOrderVisualProgress status={status} />,
  })),
} satisfies Story;
