export type { VIPPaymentCardFormScreenProps } from "./VIPPaymentCardFormScreen";
export { VIPPaymentCardFormScreen as default } from "./VIPPaymentCardFormScreen";
