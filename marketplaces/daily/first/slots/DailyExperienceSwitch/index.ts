export { DailyExperienceSwitch } from "./DailyExperienceSwitch";
