export { Button, type ButtonProps } from "./Button";
export { useTouchArea } from "./useTouchArea";
