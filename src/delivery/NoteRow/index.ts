export { NoteRow } from "./NoteRow";
