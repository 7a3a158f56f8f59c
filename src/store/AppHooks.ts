import { useDispatch, useSelector } from "react-redux";
import type { Dispatch, UnknownAction } from "redux";
import type { AppState } from "./AppState";

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<UnknownAction>>();
