export { HTSearchScreen as default } from "./HTSearchScreen";
