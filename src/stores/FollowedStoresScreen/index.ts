export { FollowedStoresScreen, FollowedStoresScreen as default } from "./FollowedStoresScreen";
