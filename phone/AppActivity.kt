import android.content.ActivityNotFoundException
import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** The window of the app, as far as links, mail and the back button go; the generated `MainActivity` is one. */
abstract class AppActivity : ReactActivity() {
  /** Each time that the app's code starts, it asks here for a link: one that was followed has to be gone. */
  private val forgetLink = { intent = Intent() }

  override fun onCreate(savedInstanceState: Bundle?) {
    if ((intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) forgetLink()
    super.onCreate(savedInstanceState)
    reactHost.addBeforeDestroyListener(forgetLink)
  }

  /** Android has ended the app in the background, and brings it back with the link that it once had. */
  override fun onRestoreInstanceState(savedInstanceState: Bundle) {
    super.onRestoreInstanceState(savedInstanceState)
    forgetLink()
  }

  /** The app's code may not listen yet. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  /** A mail to nobody stands for the mail app itself: it opens at its inbox, not with an empty draft. */
  override fun startActivity(intent: Intent) {
    if (intent.dataString == "mailto:") {
      val inbox = Intent.makeMainSelectorActivity(Intent.ACTION_MAIN, Intent.CATEGORY_APP_EMAIL)
      try {
        return super.startActivity(inbox.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
      } catch (_: ActivityNotFoundException) {
        // A mail app that does not say that it is one still takes the draft.
      }
    }
    super.startActivity(intent)
  }

  /** Back on the first screen: unless the home screen itself has opened this window, Android would close it. */
  override fun invokeDefaultOnBackPressed() {
    moveTaskToBack(true)
  }

  override fun onDestroy() {
    reactHost.removeBeforeDestroyListener(forgetLink)
    super.onDestroy()
  }
}
