package city.window

import android.app.LocaleManager
import android.os.Build
import android.os.LocaleList
import android.view.View
import android.view.ViewGroup
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Settings of the app's window that no library offers. */
class WindowModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CityWindow")

    // The language in which screen readers read the app, whatever the phone's own language is.
    AsyncFunction("setLanguage") { language: String ->
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
        val manager = appContext.reactContext?.getSystemService(LocaleManager::class.java)
        manager?.setApplicationLocales(LocaleList.forLanguageTags(language))
      }
    }

    // Sets whether the keyboard can reach the contents of a view. Gives false while Android doesn't have the view yet.
    AsyncFunction("openToKeyboard") { tag: Int, isOpen: Boolean ->
      val view = appContext.findView<View>(tag) as? ViewGroup
      view?.descendantFocusability =
        if (isOpen) ViewGroup.FOCUS_BEFORE_DESCENDANTS else ViewGroup.FOCUS_BLOCK_DESCENDANTS
      view != null
    }.runOnQueue(Queues.MAIN)
  }
}
