export { DailyPaymentMethodSuccessScreen as default } from "./DailyPaymentMethodSuccessScreen";
