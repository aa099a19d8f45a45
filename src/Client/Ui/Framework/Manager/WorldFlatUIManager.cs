namespace ZarnGame;

/// <summary>Places panels on the battle's board.</summary>
public partial class WorldFlatUIManager : UIManagerBase
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static WorldFlatUIManager? mInstance;

    public static WorldFlatUIManager? Instance => mInstance == null ? null : mInstance;

    protected override void OnCreated() => mInstance = this;
}
