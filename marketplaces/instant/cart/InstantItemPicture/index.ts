export { InstantItemPicture } from "./InstantItemPicture";
