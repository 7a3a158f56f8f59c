export { InstantCartNoteScreen as default, type InstantCartNoteScreenProps } from "./InstantCartNoteScreen";
