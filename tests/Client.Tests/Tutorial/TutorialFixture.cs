/*
 * Sets up a headless world with the interface and the tutorial runtime, and builds small trees for
 * tests to run in it. Host is created by its initialiser before the constructor body enters the
 * game world, and disposing the fixture disposes that host.
 */
using Engine;

namespace ZarnGame;

/// <summary>A runtime with a tree of the test's own, without a server.</summary>
internal sealed class TutorialFixture : IDisposable
{
    public TutorialFixture()
    {
        GameWorld.Enter();
        GameContent.Install();
        Screens = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        Runtime = TutorialRuntimeManager.instance!;
    }

    public HeadlessHost Host { get; } = new();

    public OverlapUIManager Screens { get; }

    public TutorialRuntimeManager Runtime { get; }

    public Dictionary<string, string> Flags => ClientDataController.Instance.clientLocalData.tempFlagTable;

    public string? Current => Runtime.currentLeaf is { } leaf ? leaf.Name : null;

    /// <summary>
    /// An empty condition text gives a leaf without conditions; otherwise the text is read as a
    /// single condition.
    /// </summary>
    public static TutorialDataLeaf Leaf(string name, string when = "", string start = "", string finish = "", bool once = false) => new()
    {
        prefabName = name,
        OnlyPlayOnce = once,
        conditions = when == "" ? [] : [TutorialSyntax.ReadCondition(TutorialSyntax.Words(when))],
        startActions = TutorialSyntax.ReadActions(start),
        finishActions = TutorialSyntax.ReadActions(finish),
    };

    public void Start(params TutorialDataNode[] nodes)
    {
        // The runtime is initialised before it gets its tree, and switched on last, when there are
        // nodes to choose from.
        Runtime.Init();
        Runtime.treeData = new() { treeRoot = new() { childList = [.. nodes] } };
        Runtime.ToggleTutorial(isOn: true);
    }

    public void Dispose() => Host.Dispose();
}
