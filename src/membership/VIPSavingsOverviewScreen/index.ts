export type { VIPSavingsOverviewScreenProps } from "./VIPSavingsOverviewScreen";
export { VIPSavingsOverviewScreen as default } from "./VIPSavingsOverviewScreen";
