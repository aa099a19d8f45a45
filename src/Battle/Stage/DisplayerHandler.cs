using Engine;

namespace ZarnGame.Battle;

/// <summary>The facade for everything a battle shows besides board and tokens: effects, numbers, flying icons and the displays attached to players.</summary>
public partial class DisplayerHandler : Component
{
    public const string blackBackName = "BlackBack";

    private static readonly WorldLocal<DisplayerHandler?> instance = new();

    /// <summary>Under it stands what is seen on the board.</summary>
    public Transform displayerParent = null!;

    [NotCopied] private Transform? uiParent;
    [NotCopied] private readonly Counter counter = new();

    /// <summary>Numbers on the screen, by their ids.</summary>
    [NotCopied] private readonly Dictionary<int, SceneObject> uiDictionary = [];

    [NotCopied] public readonly PlayerEffectManager playerEffectManager = new();

    /// <summary>This client's player.</summary>
    [NotCopied] public int thisClientIndex;

    /// <summary>The stage stands still.</summary>
    [NotCopied] public bool isAnimPause;

    /// <summary>The one made last; without one, a new one.</summary>
    public static DisplayerHandler Instance =>
        instance.Value == null ? new SceneObject(nameof(DisplayerHandler)).AddComponent<DisplayerHandler>() : instance.Value;

    /// <summary>Flight curves, shared by all flying icons.</summary>
    public Curve curveLinear { get; set; } = Curve.Parse("0:0 1:1");

    public Curve curveDelay { get; set; } = Curve.Parse("0:0 0.4:0 1:1");

    public Curve curveFast { get; set; } = Curve.Parse("0:0 1:1", Ease.CubicOut);

    /// <summary>The parent above the board and below the screens; <c>null</c> before the interface exists.</summary>
    public Transform? UI_Parent
    {
        get
        {
            if (uiParent == null && OverlapUIManager.HasInstance) uiParent = MakeUIParent(OverlapUIManager.Instance);
            return uiParent == null ? null : uiParent;
        }
        set => uiParent = value;
    }

    public void SetThisClientIndex(int thisClientIndex) => this.thisClientIndex = thisClientIndex;

    /// <summary>Takes a number from the screen before its time.</summary>
    public void RemoveUI(int id)
    {
        if (uiDictionary.Remove(id, out var shown)) Destroy(shown);
    }

    /// <summary>Clears the stage between battles.</summary>
    public void RemoveAll()
    {
        DestroyChildren(displayerParent);
        DestroyChildren(UI_Parent);
        uiDictionary.Clear();
        PlayedCardId = null;
        ForgetPlayers();
        playerEffectManager.Clear();
        RemoveWalkingAnimations();
    }

    protected override void OnCreated()
    {
        instance.Value = this;
        if (displayerParent == null) displayerParent = new SceneObject("Displays", Transform).Transform;
        RegisterWalkingAnimations();
    }

    private static Transform MakeUIParent(OverlapUIManager manager)
    {
        var layer = new SceneObject("BattleDisplays", manager.myCanvas.Transform, rect: true);
        layer.Rect.Fill();
        layer.Transform.SetAsFirstSibling();
        return layer.Transform;
    }

    private static void DestroyChildren(Transform? parent)
    {
        foreach (var child in ChildrenOf(parent)) Destroy(child);
    }

    private static IEnumerable<SceneObject> ChildrenOf(Transform? parent) => parent == null ? [] : parent.Children.Select(static child => child.Object);
}
