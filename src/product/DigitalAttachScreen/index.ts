export {
  DigitalAttachScreen,
  DigitalAttachScreen as default,
  type DigitalAttachScreenProps,
} from "./DigitalAttachScreen";
