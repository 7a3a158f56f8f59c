export { type CountDown, CountDownTimer, type CountDownTimerProps } from "./CountDownTimer";
