import android.content.ActivityNotFoundException
import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** Base class of the generated `MainActivity`. Handles links, mail and the back button. */
abstract class AppActivity : ReactActivity() {
  /** Removes the opened link. Otherwise, the app's JavaScript would open the same link again when it restarts. */
  private val clearLink = { intent = Intent() }

  override fun onCreate(savedInstanceState: Bundle?) {
    if ((intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) clearLink()
    super.onCreate(savedInstanceState)
    reactHost.addBeforeDestroyListener(clearLink)
  }

  /** If Android has ended the app in the background, it restarts the app with the old link, which was opened before. */
  override fun onRestoreInstanceState(savedInstanceState: Bundle) {
    super.onRestoreInstanceState(savedInstanceState)
    clearLink()
  }

  /** If the app's JavaScript is still starting, it later reads the new link from the stored intent. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  /**
   * Opens the inbox of the mail app for a "mailto:" URL without a recipient. By default, Android would open an empty
   * draft.
   */
  override fun startActivity(intent: Intent) {
    if (intent.dataString == "mailto:") {
      val inbox = Intent.makeMainSelectorActivity(Intent.ACTION_MAIN, Intent.CATEGORY_APP_EMAIL)
      try {
        return super.startActivity(inbox.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
      } catch (_: ActivityNotFoundException) {
        // No installed app declares an inbox. Open an empty draft instead.
      }
    }
    super.startActivity(intent)
  }

  /**
   * On the first screen, the back button moves the app to the background. By default, Android would close the activity
   * if it was not started from the home screen.
   */
  override fun invokeDefaultOnBackPressed() {
    moveTaskToBack(true)
  }

  override fun onDestroy() {
    reactHost.removeBeforeDestroyListener(clearLink)
    super.onDestroy()
  }
}
