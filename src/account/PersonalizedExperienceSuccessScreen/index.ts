export {
  PersonalizedExperienceSuccessScreen as default,
  type PersonalizedExperienceSuccessScreenProps,
} from "./PersonalizedExperienceSuccessScreen";
