export { ItemSpecifications, type ItemSpecificationsProps } from "./ItemSpecifications";
