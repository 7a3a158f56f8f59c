export { LoyaltyCallMeBackScreen as default } from "./LoyaltyCallMeBackScreen";
