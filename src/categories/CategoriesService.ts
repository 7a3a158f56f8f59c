/*
 * Requests the menu that the categories tab draws, through ApiClient.
 */
import { ApiClient } from "../api/ApiClient";
import type { CategoryMenuData } from "./CategoryMenuData";

export const CategoriesService = {
  getCategoriesList: () => ApiClient.get<CategoryMenuData>("/_svc/catalog/api/u/_data/2017/mobile-nav/v2"),
};
