export { InstantCategorySidebar } from "./InstantCategorySidebar";
