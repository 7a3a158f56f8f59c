export { BeginAnew, useBeginAnew, useWhenBack } from "./BeginAnew";
export { FeedbackView, type FeedbackViewProps } from "./FeedbackView";
