export { DailyCategoriesScreen as default } from "./DailyCategoriesScreen";
