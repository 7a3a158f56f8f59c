export { openCardForm, VIPPaymentCardSelect } from "./VIPPaymentCardSelect";
