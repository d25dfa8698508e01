package city.system

import java.io.IOException
import java.net.ProtocolException
import java.util.concurrent.TimeUnit
import kotlin.concurrent.thread
import okhttp3.Call
import okhttp3.Connection
import okhttp3.ConnectionPool
import okhttp3.EventListener
import okhttp3.OkHttpClient
import okhttp3.internal.connection.RealConnection
import okio.AsyncTimeout

// Tried on a computer, with OkHttp 4.12 as React Native sets it up, over HTTP/1.1 and HTTP/2, against a server that breaks
// connections, closes idle ones or falls silent. The project's tests can't do that: npm has no OkHttp.

/** The app adds this header to what changes something at the city, which doesn't get the header. */
private const val ONCE = "X-Once"

/**
 * When a connection breaks, the client would send a form again by itself, though the city may have taken the first one.
 * This way the request fails, and the app finds out at the city. What only reads is still repeated.
 */
fun OkHttpClient.Builder.sendOnce() = addNetworkInterceptor { chain ->
  val request = chain.request()
  if (request.header(ONCE) == null) return@addNetworkInterceptor chain.proceed(request)
  try {
    val response = chain.proceed(request.newBuilder().removeHeader(ONCE).build())
    // After some errors the client would try again at once, but not if it is to wait.
    response.newBuilder().header("Retry-After", "1").build()
  } catch (failure: IOException) {
    // The client doesn't try again after an exception of this kind.
    throw ProtocolException(failure.message)
  }
}

/** In seconds. */
private const val LONG = 10L

/**
 * A connection can fall silent without an end, and the client would use it for all further requests. So a connection
 * takes no further ones once a request on it hasn't been answered in ten seconds; what is under way on it goes on. An
 * address that can't be reached is left for the host's next one.
 *
 * Servers also close connections that have been idle for some seconds, which shows only when one is used. What is sent once
 * can't be tried again then, so it takes none that are idle.
 */
fun OkHttpClient.Builder.leaveSilentConnections(): OkHttpClient.Builder {
  val pool = ConnectionPool()
  addInterceptor { chain ->
    if (chain.request().header(ONCE) != null) pool.evictAll()
    chain.proceed(chain.request())
  }
  return connectTimeout(LONG, TimeUnit.SECONDS).connectionPool(pool).eventListenerFactory(Patience(pool))
}

private class Patience(private val pool: ConnectionPool) : EventListener.Factory {
  override fun create(call: Call) = object : EventListener() {
    private var limit: AsyncTimeout? = null

    override fun connectionAcquired(call: Call, connection: Connection) {
      limit = limitFor(connection).apply { enter() }
    }

    // Not after a failure: someone who gives up sooner, and tries again, would stay on the silent connection for ever.
    override fun callEnd(call: Call) {
      limit?.exit()
    }
  }

  private fun limitFor(connection: Connection) = object : AsyncTimeout() {
    override fun timedOut() {
      // What the client offers for this does harm. Pings wait behind a large file, and on a slow network they end its
      // transfer; closing the connection ends all that is under way on it.
      (connection as RealConnection).noNewExchanges = true
      // The idle ones have probably fallen silent too. Closing them may take a while.
      thread { pool.evictAll() }
    }
  }.apply { timeout(LONG, TimeUnit.SECONDS) }
}
