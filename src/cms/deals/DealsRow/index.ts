export { DealsRow } from "./DealsRow";
