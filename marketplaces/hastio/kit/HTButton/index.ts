export { HTButton, type HTButtonProps } from "./HTButton";
