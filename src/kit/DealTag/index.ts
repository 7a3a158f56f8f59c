export { DealTag, type DealTagData, type DealTagProps } from "./DealTag";
