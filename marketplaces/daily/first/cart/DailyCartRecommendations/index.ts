export { DailyCartRecommendations } from "./DailyCartRecommendations";
