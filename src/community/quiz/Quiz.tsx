import { screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { QuizPage } from "./quiz-page";

export default screen("Quiz", ({ quiz_id }) => (
  <QuizPage key={quiz_id} id={quiz_id} onLeave={useScreen().leave} />
));
