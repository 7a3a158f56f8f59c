export { DailyCheckoutButton } from "./DailyCheckoutButton";
