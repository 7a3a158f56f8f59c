export { getValueForPosition } from "./getValueForPosition";
export { RangeSlider, type RangeSliderProps } from "./RangeSlider";
