export { DailyReorderButton } from "./DailyReorderButton";
