package app.vantle.applifecycle

import android.app.Activity
import android.app.Application
import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** Nothing is trusted that lay still while the app was away: no connection, no link. */
internal object AtReturn : Application.ActivityLifecycleCallbacks {
  /**
   * When Android has ended the app in the background, it starts it anew with the link that it was
   * once opened by. That link has been followed long ago. Android calls this from version 10 on.
   */
  override fun onActivityPreCreated(activity: Activity, state: Bundle?) {
    // The publisher's SDK has activities too, and needs what they were started with.
    if (activity !is ReactActivity) return
    val isFromRecentApps = activity.intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (state != null || isFromRecentApps) activity.intent.data = null
  }

  /** Before JavaScript hears of the return, and asks the service. */
  override fun onActivityStarted(activity: Activity) = HttpClients.leaveConnections()

  override fun onActivityCreated(activity: Activity, state: Bundle?) = Unit
  override fun onActivityResumed(activity: Activity) = Unit
  override fun onActivityPaused(activity: Activity) = Unit
  override fun onActivityStopped(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, state: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}
