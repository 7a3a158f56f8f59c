export { InstantCategoryHeaderButton } from "./InstantCategoryHeaderButton";
