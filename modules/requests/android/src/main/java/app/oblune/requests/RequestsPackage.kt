package app.oblune.requests

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.util.concurrent.TimeUnit
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.internal.connection.RealConnection
import okio.BufferedSink

/** Whoever gives up earlier has only lost interest. */
private const val SILENCE_SECONDS = 5L

/** Has the HTTP library send it once. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

/**
 * When a connection ends before the answer, the library silently sends the request again, and a purchase would be paid
 * twice. Whether a change goes again is for the app to decide, which gives each of them a key.
 */
private val sendChangesOnce = Interceptor { chain ->
  val request = chain.request()
  val body = request.body
  val isChange = request.header("Idempotency-Key") != null
  chain.proceed(
    if (isChange && body != null) request.newBuilder().method(request.method, SentOnce(body)).build() else request
  )
}

/** Nothing tells the library that a connection is dead: the next requests would wait there, too. */
private val leaveSilence = Interceptor { chain ->
  val start = System.nanoTime()
  try {
    chain.proceed(chain.request())
  } catch (error: IOException) {
    val isSilent = System.nanoTime() - start > TimeUnit.SECONDS.toNanos(SILENCE_SECONDS)
    if (isSilent) (chain.connection() as RealConnection).noNewExchanges = true
    throw error
  }
}

/** Sets up the HTTP clients that React Native and Expo make for the app's requests. */
class RequestsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(
    object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) =
        OkHttpClientProvider.setOkHttpClientFactory {
          OkHttpClientProvider.createClientBuilder()
            // Only for pictures, which nobody else gives up. On a slow line, one of several pauses for half a minute.
            .readTimeout(2, TimeUnit.MINUTES)
            .addInterceptor(sendChangesOnce)
            .addNetworkInterceptor(leaveSilence)
            .build()
        }
    }
  )
}
