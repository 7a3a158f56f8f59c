export { ExpandableTextModule } from "./ExpandableTextModule";
