export { ReportCard } from "./ReportCard";
