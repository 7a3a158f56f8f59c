export { NudgeTag, type NudgeTagProps } from "./NudgeTag";
