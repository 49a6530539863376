import android.util.Base64
import com.facebook.react.bridge.Promise
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactContextBaseJavaModule
import com.facebook.react.bridge.ReactMethod
import com.uid2.UID2Manager
import com.uid2.data.IdentityRequest
import java.security.KeyFactory
import java.security.spec.X509EncodedKeySpec

/** What `src/platform/uid2` asks of the ad identity's SDK. When a method throws, React Native rejects its promise. */
class UID2Module(context: ReactApplicationContext) : ReactContextBaseJavaModule(context) {
  /** Whose identity is wanted; empty when nobody is signed in. */
  @Volatile private var reader = ""

  override fun getName() = NAME

  @ReactMethod
  fun generateIdentity(email: String, subscriptionId: String?, serverPublicKey: String?, promise: Promise) {
    val manager = startedManager()
    reader = ""
    if (email.isEmpty()) {
      manager.resetIdentity()
      return promise.resolve(null)
    }
    requireReadable(email, serverPublicKey!!)
    reader = email
    manager.generateIdentity(IdentityRequest.Email(email), subscriptionId!!, serverPublicKey) { result ->
      when {
        result !is UID2Manager.GenerateIdentityResult.Success -> promise.reject(NAME, "No identity was made")
        // The reader has signed out before the answer came. It may have replaced the next one's identity, which is made
        // anew; should that fail, none is left.
        email != reader -> {
          manager.resetIdentity()
          generateIdentity(reader, subscriptionId, serverPublicKey, promise)
        }
        else -> promise.resolve(null)
      }
    }
  }

  /** The SDK first reads what it has stored: until then it knows no token. */
  @ReactMethod
  fun getAdvertisingToken(promise: Promise) {
    val manager = startedManager()
    manager.addOnInitializedListener { promise.resolve(manager.getAdvertisingToken()) }
  }

  /** The SDK reads these on a thread of its own, where what it cannot read would end the app. */
  private fun requireReadable(email: String, serverPublicKey: String) {
    require(email.matches(Regex("\\w[^@]*@[^@ ]+")))
    // The key's first letters only name the service.
    val key = Base64.decode(serverPublicKey.drop(9), Base64.DEFAULT)
    KeyFactory.getInstance("EC").generatePublic(X509EncodedKeySpec(key))
  }

  private fun startedManager() =
    started
      ?: run {
        UID2Manager.init(reactApplicationContext, UID2Manager.Environment.Production)
        UID2Manager.getInstance().also { started = it }
      }

  companion object {
    const val NAME = "UID2"

    /** The SDK starts once, the app's JavaScript perhaps more than once. */
    private var started: UID2Manager? = null
  }
}
