export { CategoriesTree, type CategoriesTreeProps } from "./CategoriesTree";
