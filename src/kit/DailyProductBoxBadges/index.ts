export { DailyProductBadges } from "./badges";
export { DailyProductBoxBadges } from "./DailyProductBoxBadges";
