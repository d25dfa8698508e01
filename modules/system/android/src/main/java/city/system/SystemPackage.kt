package city.system

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package

/** Runs before the first request, also where Android starts the app without its window. */
class SystemPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(
    object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) = OkHttpClientProvider.setOkHttpClientFactory {
        // Without the cache on the phone's disk that it would get otherwise: nothing may be stored there.
        OkHttpClientProvider.createClientBuilder().sendOnce().leaveSilentConnections().build()
      }
    },
  )
}
