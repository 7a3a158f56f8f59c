export { Slider, type SliderProps } from "./Slider";
export { SliderItem, type SliderItemProps } from "./SliderItem";
