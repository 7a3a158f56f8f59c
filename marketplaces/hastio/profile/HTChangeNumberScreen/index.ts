export type { HTChangeNumberScreenProps } from "./HTChangeNumberScreen";
export { HTChangeNumberScreen as default } from "./HTChangeNumberScreen";
