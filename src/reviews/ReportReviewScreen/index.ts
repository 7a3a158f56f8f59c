export { ReportReviewScreen as default, type ReportReviewScreenProps } from "./ReportReviewScreen";
