package fernhop.phone

import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import com.facebook.react.bridge.ReactContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Under this name React Native shows its alerts. */
private const val ALERT = "com.facebook.catalyst.react.dialog.DialogModule"

/** Takes React Native's alert off the screen, which it can't do itself. */
class OpenAlertModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("OpenAlert")

    Function("close") {
      // An alert takes this way to the screen, too: one that was asked for just before is there first.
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
