import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** The window of the app, as far as links and the back button go; the generated `MainActivity` is one. */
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

  /** Back on the first screen: unless the home screen itself has opened this window, Android would close it. */
  override fun invokeDefaultOnBackPressed() {
    moveTaskToBack(true)
  }

  override fun onDestroy() {
    reactHost.removeBeforeDestroyListener(forgetLink)
    super.onDestroy()
  }
}
