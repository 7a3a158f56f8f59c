export { InstantOrderSummary } from "./InstantOrderSummary";
