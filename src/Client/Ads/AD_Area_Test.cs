/*
 * Offers testers buttons that pass straight on to AdKitIntegrator, and refreshes the memory
 * figures and ad counts in each frame while the popup is shown.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>For testers: starts the ad platform by hand, and shows the ads that are ready and the memory in use.</summary>
public class AD_Area_Test : UIPopupBase
{
    /// <summary>
    /// 1,048,576 bytes. The divisions below are in whole numbers, so 1.9 megabytes show as 1.
    /// </summary>
    private const long Megabyte = 1 << 20;

    [Part] private Text systemMemory = null!;
    [Part] private Text reservedMemory = null!;
    [Part] private Text allocatedMemory = null!;
    [Part] private Text txtAdCount = null!;
    [Part] private SceneObject buttonArea = null!;

    private static AdKitIntegrator Ads => AdKitIntegrator.Instance;

    public void OnClick_Toggle() => buttonArea.Active = !buttonArea.Active;

    public void OnClick_Start() => Ads.InitAtStart();

    public void OnClick_InitUnits() => Ads.InitAdUnits();

    /// <summary>
    /// Reloads only units that exist already, so OnClick_InitUnits comes first; it also needs a
    /// player's entity for the key.
    /// </summary>
    public void OnClick_Reload() => Ads.ReloadAds(Player.playerDBEntity!.PlayerKey);

    public void OnClick_Close() => Screens.ClosePopupDirectly<AD_Area_Test>();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsShow) return;
        // Describes the latest garbage collection, so the first two figures change only when
        // another one has run.
        var memory = GC.GetGCMemoryInfo();
        systemMemory.Content = $"{memory.TotalAvailableMemoryBytes / Megabyte}";
        reservedMemory.Content = $"{memory.TotalCommittedBytes / Megabyte}";
        // Passing false reads the figure without forcing a collection, which would be costly in
        // every frame.
        allocatedMemory.Content = $"{GC.GetTotalMemory(forceFullCollection: false) / Megabyte}";
        txtAdCount.Content = Ads.AdCounts;
    }
}
