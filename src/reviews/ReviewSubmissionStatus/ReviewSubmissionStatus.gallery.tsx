/*
 * Shows the submission status in the gallery while saving, after success and after failure. The
 * states share one set of finished, error-free props and override what differs.
 */
import type { Story } from "../../kit/gallery";
import { ReviewSubmissionStatus } from "./ReviewSubmissionStatus";

const status = { isLoading: false, isDoneReviewing: true, error: false };

export default {
  title: "ReviewSubmissionStatus",
  states: [
    {
      name: "Saving",
      render: () => <ReviewSubmissionStatus {...status} isLoading isDoneReviewing={false} />,
    },
    { name: "Saved", render: () => <ReviewSubmissionStatus {...status} /> },
    { name: "Not saved", render: () => <ReviewSubmissionStatus {...status} error /> },
  ],
} satisfies Story;
