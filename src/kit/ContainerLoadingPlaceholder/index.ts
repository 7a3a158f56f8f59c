export {
  ContainerLoadingPlaceholder,
  type ContainerLoadingPlaceholderProps,
} from "./ContainerLoadingPlaceholder";
