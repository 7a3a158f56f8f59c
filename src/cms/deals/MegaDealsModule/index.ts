export { MegaDealsModule } from "./MegaDealsModule";
