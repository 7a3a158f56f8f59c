export { HTEmptyList, type HTEmptyListProps } from "./HTEmptyList";
