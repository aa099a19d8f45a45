/*
 * Gives each test a fresh headless host, an interface and an open board, and Show to run one
 * action on it. Tests derive from it and call Show for each action in turn, which steps the host
 * until the action's report arrives.
 */
using Engine;

namespace ZarnGame;

/// <summary>A board on which single actions are shown, with an interface over it.</summary>
public abstract class ShownActions : IDisposable
{
    private const int CakeIsland = 2;
    /// <summary>
    /// Limit in frames: an action without a report after 1200 fails the test.
    /// </summary>
    private const int LongestShow = 60 * 20;

    protected ShownActions()
    {
        Host = new HeadlessHost(960, 540);
        Manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        ShownBoard.Open(Board, CakeIsland);
        Host.Step();
    }

    protected HeadlessHost Host { get; }

    protected OverlapUIManager Manager { get; }

    protected TestBoard Board { get; } = new();

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets the action happen, and shows it to its end. It must be reported once.</summary>
    protected void Show(DisplayActionBase action)
    {
        var reports = 0;
        Board.Perform(action, _ => reports++);
        for (var frames = 0; reports == 0; frames++)
        {
            Assert.True(frames < LongestShow, $"{action} is never reported");
            Host.Step();
        }
        // Ten more frames, so that a second report that comes late is still counted.
        Host.Step(10);
        Assert.Equal(1, reports);
    }

    protected sealed class TestBoard : ShownBoard
    {
        public bool IsOnline { get; set; }

        public GameOPResultCode? LostConnection { get; private set; }

        public override bool WaitForEventAfterBattle => IsOnline;

        /// <summary>
        /// Only notes the reason, so that a test can read it afterwards.
        /// </summary>
        public override void LoseConnection(GameOPResultCode reason) => LostConnection = reason;
    }
}
