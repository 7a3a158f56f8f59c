export { type ContactInfo, ContactInfoScreen, ContactInfoScreen as default } from "./ContactInfoScreen";
