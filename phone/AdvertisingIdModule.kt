import com.facebook.react.bridge.Promise
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactContextBaseJavaModule
import com.facebook.react.bridge.ReactMethod
import com.google.android.gms.ads.identifier.AdvertisingIdClient
import kotlin.concurrent.thread

/** What `src/platform/advertisingId` asks of Google's services. */
class AdvertisingIdModule(context: ReactApplicationContext) : ReactContextBaseJavaModule(context) {
  override fun getName() = NAME

  /** Null when the reader does not allow tracking. The call may take long, so it has a thread of its own. */
  @ReactMethod
  fun getId(promise: Promise) {
    thread {
      try {
        val info = AdvertisingIdClient.getAdvertisingIdInfo(reactApplicationContext)
        promise.resolve(if (info.isLimitAdTrackingEnabled) null else info.id)
      } catch (failure: Exception) {
        promise.reject(NAME, failure)
      }
    }
  }

  companion object {
    const val NAME = "AdvertisingId"
  }
}
