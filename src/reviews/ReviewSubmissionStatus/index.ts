export { ReviewSubmissionStatus } from "./ReviewSubmissionStatus";
