export { InstantCatalogList } from "./InstantCatalogList";
