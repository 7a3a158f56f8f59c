export { FormRadio, type FormRadioProps } from "./FormRadio";
