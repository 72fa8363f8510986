package app.oblune.share

import android.app.Activity
import android.app.PendingIntent
import android.content.ActivityNotFoundException
import android.content.BroadcastReceiver
import android.content.ClipData
import android.content.ComponentName
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.net.Uri
import android.os.Build
import android.os.Handler
import android.os.Looper
import androidx.core.content.ContextCompat
import androidx.core.content.IntentCompat
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

class Message : Record {
  @Field val action: String? = null
  @Field val app: String? = null
  @Field val type: String? = null
  @Field val data: String? = null
  @Field val texts: Map<String, String> = emptyMap()
  @Field val files: Map<String, String> = emptyMap()
}

class SharingInProgressException : CodedException("Another share sheet is open")

class AppMissingException : CodedException("ERR_APP_MISSING", "No app takes this", null)

private const val REQUEST_CODE = 8611

/** The choice arrives as a broadcast, which may come shortly after the sheet has closed. */
private const val CHOICE_DELAY_MS = 500L

class ShareSheetModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val handler = Handler(Looper.getMainLooper())
  private var pending: Promise? = null
  private var receiver: BroadcastReceiver? = null

  override fun definition() = ModuleDefinition {
    Name("ObluneShareSheet")

    AsyncFunction("open") { message: Message, title: String?, promise: Promise ->
      if (pending != null) throw SharingInProgressException()
      val chooser = Intent.createChooser(createIntent(message), title, listenForChoice().intentSender)
      pending = promise
      try {
        appContext.throwingActivity.startActivityForResult(chooser, REQUEST_CODE)
      } catch (error: Exception) {
        finish()
        throw error
      }
    }

    AsyncFunction("send") { message: Message ->
      try {
        appContext.throwingActivity.startActivity(createIntent(message))
      } catch (error: ActivityNotFoundException) {
        throw AppMissingException()
      }
    }

    OnActivityResult { _: Activity, result ->
      if (result.requestCode == REQUEST_CODE) {
        val closed = pending
        handler.postDelayed({ if (closed === pending) finish()?.resolve(null) }, CHOICE_DELAY_MS)
      }
    }

    // Closed from the recent apps, this screen ends together with the sheet, which never answers.
    OnActivityDestroys { finish()?.resolve(null) }

    OnDestroy { finish() }
  }

  private fun createIntent(message: Message) =
    Intent(message.action ?: Intent.ACTION_SEND).apply {
      `package` = message.app
      val data = message.data?.let(Uri::parse)
      if (message.type != null) setDataAndType(data, message.type) else this.data = data
      message.texts.forEach { (name, text) -> putExtra(name, text) }

      val files = message.files.mapValues { Uri.parse(it.value) }
      files.forEach { (name, uri) -> putExtra(name, uri) }
      if (files.isEmpty() && data?.scheme != "content") return@apply
      addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      // The flag covers the data and the clip, not what only stands in the extras.
      files.values.forEach { uri ->
        clipData?.addItem(ClipData.Item(uri)) ?: run { clipData = ClipData.newRawUri(null, uri) }
      }
    }

  private fun listenForChoice(): PendingIntent {
    val action = "${context.packageName}.SHARE_CHOICE"
    receiver = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) {
        val chosen = IntentCompat.getParcelableExtra(
          intent,
          Intent.EXTRA_CHOSEN_COMPONENT,
          ComponentName::class.java
        )
        finish()?.resolve(chosen?.packageName)
      }
    }.also {
      ContextCompat.registerReceiver(
        context,
        it,
        IntentFilter(action),
        ContextCompat.RECEIVER_NOT_EXPORTED
      )
    }
    // The system writes the choice into the intent, so it has to be mutable; it names this app alone.
    val mutable = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) PendingIntent.FLAG_MUTABLE else 0
    return PendingIntent.getBroadcast(
      context,
      0,
      Intent(action).setPackage(context.packageName),
      PendingIntent.FLAG_UPDATE_CURRENT or mutable
    )
  }

  /** Settles the promise once, whichever comes first. */
  private fun finish(): Promise? {
    receiver?.let(context::unregisterReceiver)
    receiver = null
    return pending.also { pending = null }
  }
}
