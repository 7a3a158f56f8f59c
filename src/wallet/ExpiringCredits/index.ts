export { ExpiringCredits } from "./ExpiringCredits";
