import { LinearGradient } from "expo-linear-gradient";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { ArticlePages } from "./articles/article-pages";

/** One article or announcement, and its neighbours. */
class Article extends ScreenBase {
  static componentName = "Article";
  backPress = this.leave;
  screenName = () => (this.parameters<"Article">().mode === "alert" ? "Alert" : "Article");

  render() {
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        <ArticlePages key={this.openingNumber} opening={this.parameters<"Article">()} />
      </LinearGradient>
    );
  }
}

export default withCommonContext(Article);
