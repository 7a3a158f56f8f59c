export { DailyPaymentTermsCheckbox } from "./DailyPaymentTermsCheckbox";
