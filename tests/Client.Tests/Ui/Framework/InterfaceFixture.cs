using Engine;

namespace ZarnGame;

/// <summary>The game's interface in a world of its own, with the test's screens beside the real ones.</summary>
public abstract class InterfaceFixture : IDisposable
{
    protected InterfaceFixture()
    {
        GameFonts.Use();
        Host = new HeadlessHost();
        StaticDataGetter.Use(typeof(InterfaceFixture).Assembly);
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        Manager = InterfaceScene.MakeManager(canvas);
    }

    protected HeadlessHost Host { get; }

    protected OverlapUIManager Manager { get; }

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Gives a class of the test its template.</summary>
    protected static void Add<T>(string attributes = "") where T : UIBase =>
        StaticDataGetter.Templates.AddText(typeof(T).Name, $"<{typeof(T).Name} {attributes}/>");

    protected void Settle() => Host.WaitUntilQuiet();
}
