export { AddressSelectScreen as default } from "./AddressSelectScreen";
export type { AddressSelectScreenProps } from "./AddressSelectScreenProps";
