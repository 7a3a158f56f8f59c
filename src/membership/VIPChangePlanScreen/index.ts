export type { VIPChangePlanScreenProps } from "./VIPChangePlanScreen";
export { VIPChangePlanScreen as default } from "./VIPChangePlanScreen";
