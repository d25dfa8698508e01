import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { newsCategoryName } from "@/services/news-categories";
import { type Id, isSameId } from "@/services/values";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { type Category, NewsPages } from "./articles/news-pages";

/** The city's news, by category. */
class Articles extends ScreenBase<object, { category?: Id }> {
  static componentName = "Articles";
  state = { category: this.requested };
  backPress = this.leave;

  private get categories(): Category[] {
    return Common.startup_data.contents_categories ?? [];
  }

  private get requested(): Id | undefined {
    return this.parameters<"Articles">().category_id ?? this.categories[0]?.id;
  }

  componentDidMount() {
    super.componentDidMount();
    this.isNewer("category_set_time");
  }

  componentDidUpdate() {
    if (this.isNewer("category_set_time")) this.choose(this.requested);
  }

  screenName = () => {
    const category = this.categories.find(({ id }) => isSameId(id, this.state.category));
    const name = category ? newsCategoryName(translateDefault, category) : "";
    return `${translateDefault.text("title", "articles")} - ${name}`;
  };

  choose = (category?: Id) => this.setState({ category }, () => Common.setScreenName(this.screenName()));

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "articles")}
            getScreenName={this.screenName}
          />
        }
        page={<NewsPages categories={this.categories} chosen={this.state.category} onChoose={this.choose} />}
      />
    );
  }
}

export default withCommonContext(Articles);
