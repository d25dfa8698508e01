import { system } from "../system";
import { stepwise } from "./stepwise";

const clock = system;

export const sinceBoot = clock ? () => clock.sinceBoot() : stepwise();
