export { InfoRow } from "./InfoRow";
