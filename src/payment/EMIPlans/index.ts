export { type EMIPlanData, EMIPlans, type EMIPlansProps } from "./EMIPlans";
