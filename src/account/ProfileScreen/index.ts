export { ProfilePage } from "./ProfilePage";
export { ProfileScreen as default } from "./ProfileScreen";
