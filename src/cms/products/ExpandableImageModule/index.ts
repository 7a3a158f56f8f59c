export { type ExpandableImage, ExpandableImageModule } from "./ExpandableImageModule";
