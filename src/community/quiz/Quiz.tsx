import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { QuizPage } from "./quiz-page";

/** Plays one of the city's quizzes. */
class Quiz extends ScreenBase {
  static componentName = "Quiz";
  backPress = this.leave;

  render() {
    const { quiz_id } = this.parameters<"Quiz">();
    return <QuizPage key={quiz_id} id={quiz_id} onLeave={this.leave} />;
  }
}

export default withCommonContext(Quiz);
