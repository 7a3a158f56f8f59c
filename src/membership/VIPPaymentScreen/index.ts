export type { VIPPaymentScreenProps } from "./VIPPaymentScreen";
export { VIPPaymentScreen as default } from "./VIPPaymentScreen";
