export { DailyVideoBanner } from "./DailyVideoBanner";
