export {
  PersonalizedExperienceNationalityListingScreen as default,
  type PersonalizedExperienceNationalityListingScreenProps,
} from "./PersonalizedExperienceNationalityListingScreen";
