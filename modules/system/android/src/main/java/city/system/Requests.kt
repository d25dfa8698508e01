package city.system

import java.io.IOException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.internal.connection.RealConnection
import okio.BufferedSink

/**
 * When a connection breaks, the client would send a form again by itself, though the first one may have arrived. This
 * way the request fails, and the app finds out at the city.
 */
fun OkHttpClient.Builder.sendFormsOnce() = addInterceptor { chain ->
  val request = chain.request()
  val body = request.body?.let(::SentOnce)
  chain.proceed(request.newBuilder().method(request.method, body).build())
}

private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

/** In nanoseconds. */
private val LONG = TimeUnit.SECONDS.toNanos(10)

/**
 * A connection can fall silent without an end, and the client would use it for all further requests. After one that has
 * waited long in vain, the next gets a new connection; what is under way on the old one goes on. An address that
 * doesn't answer is left for the host's next one.
 *
 * The client's own remedy is pings. They wait behind a large file, and on a slow network they would end its transfer.
 */
fun OkHttpClient.Builder.leaveSilentConnections(): OkHttpClient.Builder {
  val idle = ConnectionPool()
  return connectTimeout(LONG, TimeUnit.NANOSECONDS).connectionPool(idle).addNetworkInterceptor { chain ->
    val begin = System.nanoTime()
    try {
      chain.proceed(chain.request())
    } catch (failure: IOException) {
      if (System.nanoTime() - begin > LONG) {
        (chain.connection() as RealConnection).noNewExchanges = true
        idle.evictAll()
      }
      throw failure
    }
  }
}
