package fernhop.phone

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.net.Inet6Address
import java.net.ProtocolException
import java.util.concurrent.TimeUnit
import okhttp3.Call
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.Response

/** Sets up the client for the app's HTTP requests, before the first one is sent. */
class HttpPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context?) = listOf(object : ApplicationLifecycleListener {
    override fun onCreate(application: Application?) {
      OkHttpClientProvider.setOkHttpClientFactory { createClient() }
    }
  })
}

/** React Native's own client also has a cache, which would keep the site's responses on the phone, unencrypted. */
private fun createClient(): OkHttpClient {
  val connections = ConnectionPool()
  return OkHttpClientProvider.createClientBuilder()
    .connectionPool(connections)
    // A connection can die without notice, for example in a tunnel. With HTTP/2, all requests would go on using it.
    .protocols(listOf(Protocol.HTTP_1_1))
    // The idle connections may be dead, too.
    .eventListener(object : EventListener() {
      override fun callFailed(call: Call, ioe: IOException) = connections.evictAll()
    })
    // Pictures are requested without a time limit. Five that get no response would block all others from their site.
    .readTimeout(1, TimeUnit.MINUTES)
    .dns(Ipv4First)
    .addNetworkInterceptor(SendOnce)
    .build()
}

/**
 * Tries a site's IPv6 addresses last. OkHttp waits for the first address until the app aborts the request, even if it
 * never answers. Browsers and iPhones use another one after a moment, so nobody notices that the site's IPv6 is broken.
 */
private object Ipv4First : Dns {
  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
}

/**
 * An error within this time means that the site had already closed the connection, so it hasn't got the request. Many
 * sites do so after 5 idle seconds, but OkHttp checks a connection beforehand only after 10.
 */
private const val UNSENT_MS = 20

/**
 * If a connection breaks before the response arrives, OkHttp sends the request again on another one. This prevents it
 * for POST requests, which the site may have carried out already: it would create the record twice.
 */
private object SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val start = System.nanoTime()
    try {
      return chain.proceed(chain.request())
    } catch (error: IOException) {
      val milliseconds = (System.nanoTime() - start) / 1_000_000
      if (chain.request().method != "POST" || milliseconds < UNSENT_MS) throw error
      // OkHttp doesn't repeat a request after this kind of error.
      throw ProtocolException(error.message)
    }
  }
}
