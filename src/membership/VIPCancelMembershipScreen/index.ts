export { VIPCancelMembershipScreen as default } from "./VIPCancelMembershipScreen";
