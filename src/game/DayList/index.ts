export { DayList, type DayListHandle } from "./DayList";
