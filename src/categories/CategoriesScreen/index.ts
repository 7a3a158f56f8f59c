export { CategoriesScreen, CategoriesScreen as default } from "./CategoriesScreen";
