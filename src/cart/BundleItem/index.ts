export { BundleItem, type BundleItemProps } from "./BundleItem";
