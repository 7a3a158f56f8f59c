export { ProfileEditScreen as default } from "./ProfileEditScreen";
