export { GroceryCategoriesTree } from "./GroceryCategoriesTree";
