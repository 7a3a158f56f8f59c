/** What can be asked of the service for credits. */
export { MoneyHistoryService } from "./MoneyHistoryService";
export { MoneyOtpService } from "./MoneyOtpService";
export { MoneyRequestCreditsService } from "./MoneyRequestCreditsService";
export { MoneySendCreditsService } from "./MoneySendCreditsService";
export { MoneyService } from "./MoneyService";
export { MoneyTopupCreditsService } from "./MoneyTopupCreditsService";
