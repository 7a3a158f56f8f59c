export { DailyGlobalInfo } from "./DailyGlobalInfo";
