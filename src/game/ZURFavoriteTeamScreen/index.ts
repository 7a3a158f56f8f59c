export { ZURFavoriteTeamScreen as default, type ZURFavoriteTeamScreenProps } from "./ZURFavoriteTeamScreen";
