export { DailyProductBadges, isDailyProductBadge } from "./badges";
export { DailyProductBoxBadges } from "./DailyProductBoxBadges";
