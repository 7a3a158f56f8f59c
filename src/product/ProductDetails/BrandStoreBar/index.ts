export { BrandStoreBar } from "./BrandStoreBar";
