export { BeginAnew, useBeginAnew } from "./BeginAnew";
export { FeedbackView, type FeedbackViewProps } from "./FeedbackView";
