export { VIPToast } from "./VIPToast";
