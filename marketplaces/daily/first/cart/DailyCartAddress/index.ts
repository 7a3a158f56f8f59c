export { DailyCartAddress } from "./DailyCartAddress";
