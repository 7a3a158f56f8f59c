export { VIPPreferencePDP, type VIPPreferencePDPProps } from "./VIPPreferencePDP";
