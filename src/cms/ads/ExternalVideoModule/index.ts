export { ExternalVideoModule } from "./ExternalVideoModule";
