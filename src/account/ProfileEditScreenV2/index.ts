export { ProfileEditScreenV2 as default, type ProfileEditScreenV2Props } from "./ProfileEditScreenV2";
