export { FoodHelpModule } from "./FoodHelpModule";
