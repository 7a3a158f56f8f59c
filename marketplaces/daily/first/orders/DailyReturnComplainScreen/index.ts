export { DailyReturnComplainScreen as default } from "./DailyReturnComplainScreen";
