export { HTHeader as default } from "./HTHeader";
