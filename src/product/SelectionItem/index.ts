export { SelectionItem } from "./SelectionItem";
