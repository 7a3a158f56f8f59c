export { FlurraDealsModule } from "./FlurraDealsModule";
