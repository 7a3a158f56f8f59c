/** The kinds of blocks that the categories tab can draw. */
export const CategoryTypes = Object.freeze({
  COLUMN_1: "1-column",
  COLUMN_2: "2-column",
  COLUMN_3: "3-column",
  SUBMENU: "submenu",
  HEADING: "heading",
  HISTORY: "history",
  SIMPLE_TEXT: "simple-text",
});
