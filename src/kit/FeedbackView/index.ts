export { FeedbackView, type FeedbackViewProps } from "./FeedbackView";
