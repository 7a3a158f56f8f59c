export { type PersonalizeShopping, PersonalizeShoppingModule } from "./PersonalizeShoppingModule";
