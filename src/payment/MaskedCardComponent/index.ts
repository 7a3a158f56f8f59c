export { MaskedCardComponent, type MaskedCardComponentProps } from "./MaskedCardComponent";
