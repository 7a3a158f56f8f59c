export type { HTStoreCategoryProps } from "./HTStoreCategory";
export { HTStoreCategory as default } from "./HTStoreCategory";
