export {
  ZURFavoriteTeamConfirmationScreen as default,
  type ZURFavoriteTeamConfirmationScreenProps,
} from "./ZURFavoriteTeamConfirmationScreen";
