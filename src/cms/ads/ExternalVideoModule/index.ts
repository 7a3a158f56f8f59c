export { ExternalVideoModule, type ExternalVideoRow } from "./ExternalVideoModule";
