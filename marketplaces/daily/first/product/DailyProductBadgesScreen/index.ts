export { DailyProductBadgesScreen as default } from "./DailyProductBadgesScreen";
