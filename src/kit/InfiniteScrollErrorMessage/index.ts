export { InfiniteScrollErrorMessage } from "./InfiniteScrollErrorMessage";
