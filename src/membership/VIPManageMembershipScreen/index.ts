export type { VIPManageMembershipScreenProps } from "./VIPManageMembershipScreen";
export { VIPManageMembershipScreen as default } from "./VIPManageMembershipScreen";
