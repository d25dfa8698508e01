import { LinearGradient } from "expo-linear-gradient";
import { withCommonContext } from "@/services/context";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { ArticlePages } from "./articles/article-pages";

/** One article or announcement, and its neighbours. A notification may open another one in its place. */
class Article extends ScreenBase<object, { openings: number }> {
  static componentName = "Article";
  state = { openings: 0 };
  backPress = this.leave;

  componentDidUpdate({ route }: ScreenProps) {
    if (route?.params !== this.props.route?.params)
      this.setState(({ openings }) => ({ openings: openings + 1 }));
  }

  screenName = () => (this.parameters<"Article">().mode === "alert" ? "Alert" : "Article");

  render() {
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        <ArticlePages key={this.state.openings} opening={this.parameters<"Article">()} />
      </LinearGradient>
    );
  }
}

export default withCommonContext(Article);
