import { list, number, type Read, record } from "@/services/replies";
import { capitalize } from "@/services/text";
import type { LibrusClient } from "../client/client";
import { getById, nameOf, reference } from "./records";
import type { School } from "./school";

/** The grades for behaviour, and those expected from the points so far. */
export interface Behaviour {
  periodic?: string;
  final?: string;
  expectedPeriodic?: string;
  expectedFinal?: string;
}

type Ranges = School<"behaviourGradesTypes" | "behaviourGradesCategories">;

const givenGrade = record({}, { Semester: number, GradeType: reference });
const givenPoints = record({ Semester: number, Value: number });

function given(
  school: Ranges,
  grades: readonly Read<typeof givenGrade>[],
): Pick<Behaviour, "periodic" | "final"> {
  if (grades.length === 0) return {};
  const name = (isFirst: boolean) => {
    const last = grades.findLast(({ Semester }) => (Semester === 1) === isFirst);
    const type = last && getById(school.behaviourGradesTypes, last.GradeType?.Id);
    return capitalize(nameOf(type) ?? "-");
  };
  return { periodic: name(true), final: name(false) };
}

/** A range includes its upper end, not its lower one. */
function expected(
  school: Ranges,
  points: readonly Read<typeof givenPoints>[],
  semester: number,
): string | undefined {
  const values = points.filter(({ Semester }) => Semester === semester).map(({ Value }) => Math.trunc(Value));
  const sum = values.reduce((total, value) => total + value, 0);
  if (!sum) return "-";
  const mean = sum / values.length;
  const range = school.behaviourGradesCategories?.findLast(
    ({ ValueFrom, ValueTo }) => ValueFrom < mean && mean <= ValueTo,
  );
  if (!range) return;
  return range.Short ? `${Math.round(mean)} (${range.Short.toUpperCase()})` : String(Math.round(mean));
}

/** An empty list if the school has given neither grades nor points for behaviour. */
export async function tryGetBehaviour(client: LibrusClient, school: Ranges): Promise<Behaviour | never[]> {
  const [{ Grades: grades }, { Grades: points }] = await Promise.all([
    client.get("/BehaviourGrades", record({}, { Grades: list(givenGrade) })),
    client.get("/BehaviourGrades/Points", record({}, { Grades: list(givenPoints) })),
  ]);
  // Many schools give grades without points: the register may refuse that list, or leave it out.
  if (grades.length + points.length === 0) return [];
  return {
    ...given(school, grades),
    expectedPeriodic: expected(school, points, 1),
    expectedFinal: expected(school, points, 2),
  };
}
