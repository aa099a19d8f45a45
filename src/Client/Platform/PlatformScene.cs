/*
 * Shows the permission, download and ads screens by putting a simulated platform in place of the
 * missing kits. The steps build on each other: permissions are granted, the download starts from
 * the bar's button, and the ads test then replaces the panel.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The screens of kits that a desktop lacks.</summary>
public sealed class PlatformScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        // These texts follow the system's language or come from the kit.
        Tolerate(ScreenFaultKind.Untranslated);
        // One object serves as all three kits, so a change to it in a later step is seen by the
        // panel.
        var (platform, kits) = (new SimulatedPlatform(), PlatformKits.Current);
        kits.Permissions = platform;
        kits.Expansion = platform;
        kits.AdsService = platform;
        // BuildScreens is synchronous, so it blocks here until the picture is ready for the panel.
        StartPicture.Prepare().GetAwaiter().GetResult();
        var panel = Manager.ShowPanel<PermissionManager>();
        Step("data missing", () =>
        {
            // Set before the panel asks again, so that the request gets past the permissions to
            // the missing data file.
            platform.ArePermissionsGranted = true;
            panel.RequestAllPermission();
        });
        Step("downloading", () => Manager.GetPanel<OneButtonBar>(EUIPanelType.Bar).Onclick_Button());
        Step("ads test", () =>
        {
            Manager.HidePanel<PermissionManager>();
            SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(TestOskraAds)), Manager.panelParentTrans);
        });
        Step("ad shown", () => Manager.GetComponentInChildren<TestOskraAds>()!.ShowAds());
    }
}
