export { EditFrame, editOptions } from "./EditFrame";
