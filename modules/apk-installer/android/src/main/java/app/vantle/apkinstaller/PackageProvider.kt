package app.vantle.apkinstaller

import androidx.core.content.FileProvider

/** Two providers of the same class exclude one another, so this one has a class of its own. */
class PackageProvider : FileProvider()
