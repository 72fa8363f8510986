package app.oblune.snapchat

import android.content.ClipData
import android.content.Context
import android.content.Intent
import android.graphics.BitmapFactory
import android.net.Uri
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import org.json.JSONObject

class UnreadablePictureException : CodedException("The picture can't be read")

private const val SNAPCHAT = "com.snapchat.android"

class SnapchatModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("ObluneSnapchat")

    AsyncFunction("openPreview") { clientId: String, appName: String, picture: String, caption: String? ->
      val uri = Uri.parse(picture)
      val intent = createIntent("preview", "image/*", clientId, appName, uri, caption)
      appContext.throwingActivity.startActivity(intent.putExtra(Intent.EXTRA_STREAM, uri))
    }

    AsyncFunction("openCamera") { clientId: String, appName: String, picture: String, stickerSize: Double, caption: String? ->
      val uri = Uri.parse(picture)
      val intent = createIntent("camera", "*/*", clientId, appName, uri, caption)
      val sticker = describeSticker(uri, stickerSize).toString()
      appContext.throwingActivity.startActivity(intent.putExtra("sticker", sticker))
    }
  }

  private fun createIntent(
    screen: String,
    type: String,
    clientId: String,
    appName: String,
    picture: Uri,
    caption: String?
  ) = Intent(Intent.ACTION_SEND).apply {
    `package` = SNAPCHAT
    setDataAndType(Uri.parse("snapchat://creativekit/$screen"), type)
    putExtra("CLIENT_ID", clientId)
    putExtra("CLIENT_APP_NAME", appName)
    caption?.let { putExtra("captionText", it) }
    // The flag covers the clip, not an address that stands in an extra.
    clipData = ClipData.newRawUri(null, picture)
    addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
  }

  /** In the middle of the screen. Snapchat counts in density-independent pixels, and wants the height as well. */
  private fun describeSticker(picture: Uri, widthInPixels: Double): JSONObject {
    val size = BitmapFactory.Options().apply { inJustDecodeBounds = true }
    context.contentResolver.openInputStream(picture).use { BitmapFactory.decodeStream(it, null, size) }
    if (size.outWidth <= 0) throw UnreadablePictureException()

    val width = widthInPixels / context.resources.displayMetrics.density
    return JSONObject()
      .put("uri", picture.toString())
      .put("posX", 0.5)
      .put("posY", 0.5)
      .put("rotation", 0)
      .put("widthDp", width)
      .put("heightDp", width * size.outHeight / size.outWidth)
  }
}
