export { type ExpandableText, ExpandableTextModule } from "./ExpandableTextModule";
