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

/**
 * Adds timeouts to React Native's HTTP clients. Without them, requests to unreachable hosts or on lost connections
 * never end.
 */
class NetworkClients(context: Context) : OkHttpClientFactory, Interceptor {
  /**
   * Same folder and size as React Native's own cache. All clients share one instance, because two caches must not use
   * the same files.
   */
  private val cache = Cache(File(context.cacheDir, "http-cache"), 10 * 1024 * 1024)

  /**
   * Whether a socket can have a timeout. Setting a timeout opens and closes a file descriptor of the socket. Before
   * Android 10, closing the descriptor would also close the socket.
   */
  private val canLimitSockets = Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q

  override fun createNewNetworkModuleClient() =
    OkHttpClientProvider.createClientBuilder()
      .cache(cache)
      .connectTimeout(5, TimeUnit.SECONDS)
      // If sockets can't have a timeout, pings detect a lost connection. Otherwise, don't send pings, because they keep
      // the phone's radio awake.
      .pingInterval(if (canLimitSockets) 0 else 10, TimeUnit.SECONDS)
      .addNetworkInterceptor(this)
      .build()

  override fun intercept(chain: Interceptor.Chain): Response {
    if (canLimitSockets) runCatching { setUserTimeout(chain.connection()!!.socket()) }
    val response = chain.proceed(chain.request())
    // Don't cache images, audio and videos here: they would displace the responses of the services. The image and video
    // loaders have their own caches.
    val isMedium = response.body?.contentType()?.type in setOf("image", "audio", "video")
    return if (isMedium) response.newBuilder().header("Cache-Control", "no-store").build() else response
  }

  /**
   * After a loss of signal, requests would keep waiting on the old connection. This timeout closes a connection when
   * the server has not acknowledged sent data for 10 s. The response itself may take longer.
   */
  private fun setUserTimeout(socket: Socket) {
    ParcelFileDescriptor.fromSocket(socket).use {
      Os.setsockoptInt(it.fileDescriptor, OsConstants.IPPROTO_TCP, OsConstants.TCP_USER_TIMEOUT, 10_000)
    }
  }
}
