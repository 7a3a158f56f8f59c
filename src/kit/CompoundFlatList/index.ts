export {
  CompoundFlatList,
  type CompoundFlatListHandle,
  type CompoundFlatListProps,
} from "./CompoundFlatList";
export { type CompoundSection, section } from "./sections";
