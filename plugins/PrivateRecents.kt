package ir.tavoro.privacy

import android.app.Activity
import android.app.Application
import android.os.Build
import android.os.Bundle
import android.view.WindowManager.LayoutParams.FLAG_SECURE
import java.util.Collections
import java.util.WeakHashMap

/**
 * Android shows the last page of each app in its list of recent ones, also while the app is locked. Here it shows an empty
 * page instead. Screenshots stay possible.
 */
object PrivateRecents : Application.ActivityLifecycleCallbacks {
  private val hasSetting = Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU
  private val covered: MutableSet<Activity> = Collections.newSetFromMap(WeakHashMap())

  fun install(application: Application) = application.registerActivityLifecycleCallbacks(this)

  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) {
    if (hasSetting) activity.setRecentsScreenshotEnabled(false)
  }

  // Before Android 13 only a secure window stays out of the list. It is made secure when the app is left, just before the
  // picture is taken: all the time, it would allow no screenshots.
  override fun onActivityPaused(activity: Activity) {
    val isSecure = activity.window.attributes.flags and FLAG_SECURE != 0
    if (hasSetting || isSecure) return
    activity.window.addFlags(FLAG_SECURE)
    covered.add(activity)
  }

  override fun onActivityResumed(activity: Activity) {
    if (covered.remove(activity)) activity.window.clearFlags(FLAG_SECURE)
  }

  override fun onActivityStarted(activity: Activity) = Unit

  override fun onActivityStopped(activity: Activity) = Unit

  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit

  override fun onActivityDestroyed(activity: Activity) = Unit
}
