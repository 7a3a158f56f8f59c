export type { VIPLearnMoreScreenProps } from "./VIPLearnMoreScreen";
export { VIPLearnMoreScreen as default } from "./VIPLearnMoreScreen";
