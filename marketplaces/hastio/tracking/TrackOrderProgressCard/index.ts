export { TrackOrderProgressCard } from "./TrackOrderProgressCard";
