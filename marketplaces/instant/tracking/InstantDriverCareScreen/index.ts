export {
  InstantDriverCareScreen as default,
  type InstantDriverCareScreenProps,
} from "./InstantDriverCareScreen";
