export { GroceryCatalogList } from "./GroceryCatalogList";
