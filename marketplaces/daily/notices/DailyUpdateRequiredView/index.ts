export { DailyUpdateRequiredView } from "./DailyUpdateRequiredView";
