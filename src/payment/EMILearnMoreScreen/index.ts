export { EMILearnMoreScreen as default, type EMILearnMoreScreenProps } from "./EMILearnMoreScreen";
