export { CatalogList, type CatalogListProps } from "./CatalogList";
