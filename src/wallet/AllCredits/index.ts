export { AllCredits } from "./AllCredits";
