export { CommentPreview } from "./CommentPreview";
