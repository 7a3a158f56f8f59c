export {
  VersionGuideScreen,
  VersionGuideScreen as default,
  type VersionGuideScreenProps,
} from "./VersionGuideScreen";
