/*
 * Shows the preview with one and the same review, first under the name and then with isAnonymous,
 * where the name is passed along but not shown.
 */
import type { Story } from "../../kit/gallery";
import { CommentPreview } from "./CommentPreview";

const review = { displayName: "Sara K.", title: "Fits well", comment: "Soft, and it keeps its shape." };
const edit = () => undefined;

export default {
  title: "CommentPreview",
  states: [
    { name: "With a name", render: () => <CommentPreview {...review} onPressEdit={edit} /> },
    { name: "Without one", render: () => <CommentPreview {...review} isAnonymous onPressEdit={edit} /> },
  ],
} satisfies Story;
