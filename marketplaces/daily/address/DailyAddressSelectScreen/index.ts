export { DailyAddressSelectScreen as default } from "./DailyAddressSelectScreen";
