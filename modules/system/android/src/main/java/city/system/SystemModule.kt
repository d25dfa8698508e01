package city.system

import android.app.LocaleManager
import android.os.Build
import android.os.LocaleList
import android.os.SystemClock
import android.view.View
import android.view.ViewGroup
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the app needs of Android that no library offers. */
class SystemModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CitySystem")

    // Milliseconds. JavaScript's own clocks can be set, or stand still while the phone sleeps.
    Function("sinceBoot") {
      SystemClock.elapsedRealtime().toDouble()
    }

    // Screen readers speak it, whatever the phone's own language is.
    AsyncFunction("setLanguage") { language: String ->
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
        val manager = appContext.reactContext?.getSystemService(LocaleManager::class.java)
        manager?.setApplicationLocales(LocaleList.forLanguageTags(language))
      }
    }

    // Whether a keyboard finds what is in the view. False as long as Android has no such view.
    AsyncFunction("openToKeyboard") { tag: Int, isOpen: Boolean ->
      val view = appContext.findView<View>(tag) as? ViewGroup
      view?.descendantFocusability =
        if (isOpen) ViewGroup.FOCUS_BEFORE_DESCENDANTS else ViewGroup.FOCUS_BLOCK_DESCENDANTS
      view != null
    }.runOnQueue(Queues.MAIN)
  }
}
