export type { HTStoreSearchScreenProps } from "./HTStoreSearchScreen";
export { HTStoreSearchScreen as default } from "./HTStoreSearchScreen";
