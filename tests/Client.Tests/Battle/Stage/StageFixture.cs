using Engine;

namespace ZarnGame;

/// <summary>A stage with its displays and an interface over it; each test adds the effects that it needs.</summary>
public abstract class StageFixture : IDisposable
{
    /// <summary>Strikes after a tenth of a second and ends after half of one.</summary>
    protected const string Strike = "TestStrike";

    protected StageFixture()
    {
        Host = new HeadlessHost(320, 180);
        GameWorld.Enter();
        var eye = new SceneObject("Camera") { Tag = Camera.MainTag };
        eye.AddComponent<Camera>().OrthographicSize = 48;
        eye.Transform.Position = new(0, 0, -100);
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        UICamera.Show(canvas);
        Manager = InterfaceScene.MakeManager(canvas);
        Displays = DisplayerHandler.Instance;

        AddTemplate("TestTimes", """
            <Animator start="Play">
              <State name="Play" clip="Play" then="End"/>
              <State name="End" hook="ObjectEffectFinishBehavior"/>
              <Clip name="Play" time="0.5"><Event at="0.1" call="OnTrigger" with="2"/></Clip>
            </Animator>
            """);
        AddTemplate(Strike, """<Object><With is="Animator" definition="TestTimes"/><SpriteRenderer sprite="Sprite/Effect/Star"/></Object>""");
    }

    protected HeadlessHost Host { get; }

    protected OverlapUIManager Manager { get; }

    protected DisplayerHandler Displays { get; }

    /// <summary>What callbacks told, in their order.</summary>
    protected List<string> Heard { get; } = [];

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void AddTemplate(string name, string text) => StaticDataGetter.Templates.AddText(name, text);

    protected void HearTrigger(int index) => Heard.Add($"strikes {index}");

    protected void HearFinish() => Heard.Add("ends");
}
