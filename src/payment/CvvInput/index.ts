export { CvvInput, type CvvInputProps } from "./CvvInput";
