export { AccountHeaderButton, type AccountHeaderButtonProps } from "./AccountHeaderButton";
