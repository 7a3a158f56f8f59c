export { OptionsSheet, type SheetOption } from "./OptionsSheet";
