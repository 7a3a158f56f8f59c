export { TextInputDefault as TextInput } from "./TextInput";
