/*
 * One gallery state shows the message with a sample error and a retry that does nothing.
 */
import type { Story } from "../gallery";
import { InfiniteScrollErrorMessage } from "./InfiniteScrollErrorMessage";

export default {
  title: "InfiniteScrollErrorMessage",
  states: [
    {
      name: "Failed page",
      render: () => (
        <InfiniteScrollErrorMessage error="We couldn't load more reviews" onRetry={() => undefined} />
      ),
    },
  ],
} satisfies Story;
