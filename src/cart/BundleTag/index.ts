export { BundleTag } from "./BundleTag";
