export { HTFeedbackOverlay, type HTFeedbackOverlayProps } from "./HTFeedbackOverlay";
