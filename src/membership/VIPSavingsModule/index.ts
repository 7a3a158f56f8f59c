export { VIPSavingsModule } from "./VIPSavingsModule";
