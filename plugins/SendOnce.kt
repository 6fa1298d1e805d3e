package ir.tavoro.net

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * OkHttp sends a request again by itself after a lost connection, a 408 or a 503 with "Retry-After: 0", although the
 * bank may have moved the money already. It never repeats a body that is one-shot, so every request but GET and HEAD
 * gets such a body.
 */
object SendOnce : Interceptor {
  fun install(context: Context) {
    // Every module gets its own client, but all must share one cache, because two caches can't use the same folder.
    val cache = OkHttpClientProvider.createClientBuilder(context).build().cache
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).addInterceptor(this).build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method == "GET" || request.method == "HEAD") return chain.proceed(request)
    // A DELETE comes without a body. OkHttp's own `delete()` gives it an empty one too.
    val body = request.body ?: ByteArray(0).toRequestBody()
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()

    override fun contentLength() = body.contentLength()

    override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

    override fun isOneShot() = true
  }
}
