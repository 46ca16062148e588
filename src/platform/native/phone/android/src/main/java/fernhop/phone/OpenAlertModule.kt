package fernhop.phone

import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import com.facebook.react.bridge.ReactContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The tag of React Native's alert fragments. */
private const val ALERT = "com.facebook.catalyst.react.dialog.DialogModule"

/** Closes React Native's alert, which React Native itself can't do. */
class OpenAlertModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("OpenAlert")

    Function("close") {
      // React Native shows alerts by way of the same queue, so one that was requested just before is open by then.
      (appContext.reactContext as? ReactContext)?.runOnNativeModulesQueueThread {
        (appContext.currentActivity as? FragmentActivity)?.run { runOnUiThread { closeAlert(this) } }
      }
    }
  }

  private fun closeAlert(activity: FragmentActivity) {
    val fragments = activity.supportFragmentManager
    if (fragments.isDestroyed) return
    fragments.executePendingTransactions()
    (fragments.findFragmentByTag(ALERT) as? DialogFragment)?.dismissAllowingStateLoss()
  }
}
