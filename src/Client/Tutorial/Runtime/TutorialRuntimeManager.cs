using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the first viable leaf of the tutorial's tree. It rechecks after every click and every change of screen.</summary>
public partial class TutorialRuntimeManager : Component
{
    private static readonly WorldLocal<bool> isSuppressed = new();
    private static readonly WorldLocal<TutorialRuntimeManager?> current = new();

    public bool isTutorialActive = true;

    [NotCopied] private readonly Stack<TutorialDataNode> stack = new();

    /// <summary>Leaves that failed since the login. They would otherwise block all leaves after them.</summary>
    [NotCopied] private readonly HashSet<TutorialDataLeaf> skipped = [];

    [NotCopied] private bool shouldUpdate;
    [NotCopied] private bool isInit;
    [NotCopied] private bool isTutorialOn;

    /// <summary>Above 0 while a recheck or an action list runs. Actions open screens, which ask for rechecks; those wait for the next frame.</summary>
    [NotCopied] private int busy;

    /// <summary>Off while screens change in several steps.</summary>
    public static bool ShouldCheckTutorial
    {
        get => !isSuppressed.Value;
        set => isSuppressed.Value = !value;
    }

    /// <summary><c>null</c> before the main scene exists.</summary>
    public static TutorialRuntimeManager? instance => current.Value == null ? null : current.Value;

    [field: NotCopied]
    public TutorialDataContainer treeData { get; set; } = new();

    /// <summary>Whether there is a tree to lead the player.</summary>
    public static bool HasTree => instance is { isInit: true, treeData.treeRoot: not null };

    public static void StaticRecheckTutorial()
    {
        if (ShouldCheckTutorial && instance is { } runtime) runtime.RecheckTutorial();
    }

    public void Init(Action? onFinish = null)
    {
        if (isTutorialActive && GameDefinitions.Instance.TUTORIAL_IS_ON)
        {
            isInit = true;
            LoadTreeData();
            RecheckTutorial();
        }
        onFinish?.Invoke();
    }

    public void LoadTreeData() => treeData = GameContext.Current.Tables.TutorialData.Value;

    public void ToggleTutorial(bool isOn)
    {
        if (isOn == isTutorialOn) return;
        isTutorialOn = isOn;
        RecheckTutorial();
    }

    /// <summary>Finishes the current leaf if its conditions no longer hold, and starts the first viable one if none is current.</summary>
    public virtual void RecheckTutorial()
    {
        if (!isInit || !isTutorialOn) return;
        if (busy > 0)
        {
            shouldUpdate = true;
            return;
        }
        Guard(() =>
        {
            if (currentLeaf is { } shown && shown.dataLeaf.isFinishConditionMet()) FinishLeaf();
            if (currentLeaf == null && GetNextLeaf() is { } next) RunLeafFunction(next);
        });
    }

    /// <summary>While a leaf is current, the back key doesn't reach the screens.</summary>
    public virtual bool isRuningTutorial() => currentLeaf is { letsBackKeyThrough: false };

    public TutorialDataLeaf? DFS_GetNextViableLeaf()
    {
        stack.Clear();
        if (treeData.treeRoot is { } root) stack.Push(root);
        while (stack.TryPop(out var node))
        {
            if (!node.isViableCondition()) continue;
            if (node is TutorialDataLeaf leaf && !skipped.Contains(leaf)) return leaf;
            if (node is not TutorialDataInternalNode { childList: var children }) continue;
            for (var i = children.Count - 1; i >= 0; i--) stack.Push(children[i]);
        }
        return null;
    }

    /// <summary>Runs actions in order. One that throws is logged and ends the list.</summary>
    /// <returns>Whether all of them ran.</returns>
    public bool Run(IEnumerable<TutorialActionData> actions) => Guard(() =>
    {
        foreach (var action in actions) action.ExecuteAction();
    });

    public void OnLoggedOut()
    {
        ToggleTutorial(isOn: false);
        DestroyCurrentLeaf();
        skipped.Clear();
        // A leaf may have stopped the clock, and the login waits in game time.
        Clock.TimeScale = 1;
    }

    public void ShutDown()
    {
        DestroyCurrentLeaf();
        treeData = new();
        isInit = isTutorialOn = false;
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnFrame()
    {
        if (!isInit) return;
        var isDue = shouldUpdate || currentLeaf is { checkFinishInUpdate: true };
        shouldUpdate = Object.World.Input.PointerUp;
        if (isDue) RecheckTutorial();
    }

    /// <summary>Rechecks run inside other screens' calls, which a fault of the tutorial must not break.</summary>
    private bool Guard(Action work)
    {
        busy++;
        try
        {
            work();
            return true;
        }
        catch (Exception fault)
        {
            Log.Error($"The tutorial failed at {(currentLeaf is { } leaf ? leaf.Name : "the search")}: {fault}");
            return false;
        }
        finally
        {
            busy--;
        }
    }
}
