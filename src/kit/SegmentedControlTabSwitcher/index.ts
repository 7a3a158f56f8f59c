export {
  SegmentedControlTabSwitcher,
  type SegmentedControlTabSwitcherProps,
} from "./SegmentedControlTabSwitcher";
