using Engine;

namespace ZarnGame;

/// <summary>The game's interface in a world of its own, with the sample screens beside the real ones.</summary>
public abstract class InterfaceFixture : IDisposable
{
    /// <param name="anim">How the sample screens come and go: none for the usual way, "None" for at once.</param>
    protected InterfaceFixture(string? anim = null)
    {
        Host = new HeadlessHost();
        GameWorld.Enter();
        StaticDataGetter.Use(typeof(InterfaceFixture).Assembly);
        var attributes = anim is null ? "" : $"anim=\"{anim}\"";
        foreach (var sample in typeof(PopupA).Assembly.GetTypes().Where(type =>
            type.IsSubclassOf(typeof(UIBase)) && type is { IsPublic: true, IsAbstract: false }))
        {
            StaticDataGetter.Templates.AddText(sample.Name, $"<{sample.Name} {attributes}/>");
        }
        Manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
    }

    protected HeadlessHost Host { get; }

    protected OverlapUIManager Manager { get; }

    protected BlackPanel Mask => Manager.GetPanel<BlackPanel>(EUIPanelType.Popup);

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Settle() => Host.WaitUntilQuiet();
}
