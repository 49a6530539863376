import android.content.Context
import android.os.Build
import android.os.ParcelFileDescriptor
import android.system.Os
import android.system.OsConstants
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import java.net.Socket
import java.util.concurrent.TimeUnit
import okhttp3.Cache
import okhttp3.Interceptor
import okhttp3.Response

/** React Native's clients would wait without end for an address that leads nowhere, and on a connection that is lost. */
class NetworkClients(context: Context) : OkHttpClientFactory, Interceptor {
  /** As React Native's own, but one for all clients: they share its files. */
  private val cache = Cache(File(context.cacheDir, "http-cache"), 10 * 1024 * 1024)

  /** Older phones would close a socket with its descriptor. */
  private val canLimitSockets = Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q

  override fun createNewNetworkModuleClient() =
    OkHttpClientProvider.createClientBuilder()
      .cache(cache)
      .connectTimeout(5, TimeUnit.SECONDS)
      // Where a socket has no limit, the other side is asked for a sign of life, which keeps the radio awake.
      .pingInterval(if (canLimitSockets) 0 else 10, TimeUnit.SECONDS)
      .addNetworkInterceptor(this)
      .build()

  override fun intercept(chain: Interceptor.Chain): Response {
    if (canLimitSockets) runCatching { giveUpWhenLost(chain.connection()!!.socket()) }
    val response = chain.proceed(chain.request())
    // Pictures and films would push the services' answers out of the cache; their loaders have caches of their own.
    val isMedium = response.body?.contentType()?.type in setOf("image", "audio", "video")
    return if (isMedium) response.newBuilder().header("Cache-Control", "no-store").build() else response
  }

  /**
   * After a tunnel, each request would wait on the connection of before. Now it ends when the other side has not
   * confirmed for 10 s that it got what was sent; for its answer, a service may take longer.
   */
  private fun giveUpWhenLost(socket: Socket) {
    ParcelFileDescriptor.fromSocket(socket).use {
      Os.setsockoptInt(it.fileDescriptor, OsConstants.IPPROTO_TCP, OsConstants.TCP_USER_TIMEOUT, 10_000)
    }
  }
}
