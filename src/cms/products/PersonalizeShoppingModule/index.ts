export { PersonalizeShoppingModule } from "./PersonalizeShoppingModule";
