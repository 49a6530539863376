import android.util.Base64
import com.facebook.react.bridge.Promise
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactContextBaseJavaModule
import com.facebook.react.bridge.ReactMethod
import com.uid2.UID2Manager
import com.uid2.data.IdentityRequest
import java.security.KeyFactory
import java.security.spec.X509EncodedKeySpec

/** Native module of `src/platform/uid2`. If a method throws, React Native rejects its promise. */
class UID2Module(context: ReactApplicationContext) : ReactContextBaseJavaModule(context) {
  /** Email address of the signed-in reader. Empty when nobody is signed in. */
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
    requireValid(email, serverPublicKey!!)
    reader = email
    manager.generateIdentity(IdentityRequest.Email(email), subscriptionId!!, serverPublicKey) { result ->
      when {
        result !is UID2Manager.GenerateIdentityResult.Success -> promise.reject(NAME, "No identity was made")
        // During this request, the reader signed out, or another reader signed in. The SDK may now hold the wrong
        // identity, so remove it and generate the identity of the current reader.
        email != reader -> {
          manager.resetIdentity()
          generateIdentity(reader, subscriptionId, serverPublicKey, promise)
        }
        else -> promise.resolve(null)
      }
    }
  }

  /** Waits until the SDK has read its stored identity. Before that, the SDK returns no token. */
  @ReactMethod
  fun getAdvertisingToken(promise: Promise) {
    val manager = startedManager()
    manager.addOnInitializedListener { promise.resolve(manager.getAdvertisingToken()) }
  }

  /** Throws for invalid values. The SDK would parse them on its own thread, where an exception crashes the app. */
  private fun requireValid(email: String, serverPublicKey: String) {
    require(email.matches(Regex("\\w[^@]*@[^@ ]+")))
    // The key starts with a prefix of nine characters that names the service.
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

    /** Static, because the SDK may only start once, while each start of the app's JavaScript creates a new module. */
    private var started: UID2Manager? = null
  }
}
