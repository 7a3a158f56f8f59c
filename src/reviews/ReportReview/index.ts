export { ReportReview } from "./ReportReview";
