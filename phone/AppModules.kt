import com.facebook.react.BaseReactPackage
import com.facebook.react.bridge.NativeModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.module.model.ReactModuleInfo
import com.facebook.react.module.model.ReactModuleInfoProvider

/** The app's own native modules. `withAndroidParts.ts` adds this package to the generated `MainApplication`. */
class AppModules : BaseReactPackage() {
  private val modules =
    mapOf<String, (ReactApplicationContext) -> NativeModule>(
      AdvertisingIdModule.NAME to ::AdvertisingIdModule,
      UID2Module.NAME to ::UID2Module,
    )

  override fun getModule(name: String, reactContext: ReactApplicationContext) =
    modules[name]?.invoke(reactContext)

  override fun getReactModuleInfoProvider() = ReactModuleInfoProvider {
    modules.mapValues { (name) -> ReactModuleInfo(name, name, false, false, false, false) }
  }
}
