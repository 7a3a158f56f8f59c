export {
  ZURVideosCategoryScreen as default,
  type ZURVideosCategoryScreenProps,
} from "./ZURVideosCategoryScreen";
