export { ProfilePage } from "./ProfilePage";
export { PersonalInformation, ProfileScreen as default } from "./ProfileScreen";
