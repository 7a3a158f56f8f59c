export { ReturnsSummary } from "./ReturnsSummary";
