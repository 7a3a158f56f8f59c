export { countCharacters, FormTextInput, type FormTextInputProps } from "./FormTextInput";
