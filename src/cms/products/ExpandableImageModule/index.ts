export { ExpandableImageModule } from "./ExpandableImageModule";
