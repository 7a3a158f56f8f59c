export { Colors } from "./Colors";
export { Icons } from "./Icons";
export { Images } from "./Images";
export { Metrics } from "./Metrics";
export { Styles } from "./Styles";
