export { DigitalAttach, type DigitalAttachProps } from "./DigitalAttach";
