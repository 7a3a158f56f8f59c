export { LearnMoreScreen as default, type LearnMoreScreenProps } from "./LearnMoreScreen";
