export { type YesNo, YesNoQuestionField } from "./YesNoQuestionField";
