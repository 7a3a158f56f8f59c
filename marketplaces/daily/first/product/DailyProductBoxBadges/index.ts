export { DailyProductBoxBadges } from "./DailyProductBoxBadges";
