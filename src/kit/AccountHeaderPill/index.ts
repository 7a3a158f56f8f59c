export { AccountHeaderPill, type AccountHeaderPillProps } from "./AccountHeaderPill";
