export {
  DynamicLoaderScreen,
  DynamicLoaderScreen as default,
  type DynamicLoaderScreenProps,
} from "./DynamicLoaderScreen";
