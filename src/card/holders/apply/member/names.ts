import type { Road, Step } from "./member";

const roads: Record<Road, string> = {
  invitation: "Adult Welcome",
  adult: "Adult Register",
  child: "Child Register",
};

const steps: Record<Exclude<Step, "kind"> | "done", string> = {
  invitation: "Email",
  declarations: "Agreements",
  identity: "Name & Pesel",
  email: "Email",
  address: "Address",
  interests: "Interests",
  done: "Done",
};

/** The name under which a step is reported, after the wizard's own name. */
export function nameOf(road: Road, step: Step | "done") {
  if (step === "kind") return;
  const more = road === "child" && step === "identity" ? " (& Email & Password)" : "";
  return `${roads[road]} - ${steps[step]}${more}`;
}
