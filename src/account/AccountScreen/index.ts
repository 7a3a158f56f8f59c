export { AccountScreen as default } from "./AccountScreen";
export { AppUpdateBanner } from "./AppUpdateBanner";
export { ContactMenu } from "./ContactMenu";
export { HeaderRow } from "./HeaderRow";
export { MyAccountMenu } from "./MyAccountMenu";
export { Section } from "./Section";
export { SettingsMenu } from "./SettingsMenu";
export { SignOut } from "./SignOut";
export { UnknownCustomer } from "./UnknownCustomer";
