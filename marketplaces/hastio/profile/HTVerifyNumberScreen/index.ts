export type { HTVerifyNumberScreenProps } from "./HTVerifyNumberScreen";
export { HTVerifyNumberScreen as default } from "./HTVerifyNumberScreen";
