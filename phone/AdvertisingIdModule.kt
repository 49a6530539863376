import com.facebook.react.bridge.Promise
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactContextBaseJavaModule
import com.facebook.react.bridge.ReactMethod
import com.google.android.gms.ads.identifier.AdvertisingIdClient
import kotlin.concurrent.thread

/** Native module of `src/platform/advertisingId`. Reads the advertising id from Google Play services. */
class AdvertisingIdModule(context: ReactApplicationContext) : ReactContextBaseJavaModule(context) {
  override fun getName() = NAME

  /** Resolves to null if the reader doesn't allow tracking. Runs on its own thread, because the call can take long. */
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
