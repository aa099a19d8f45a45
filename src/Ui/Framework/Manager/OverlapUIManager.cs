using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// The manager of everything that lies flat on the screen: one current panel with those before it, popups that
/// lie on each other or wait for their turn, bars, cut-ins, and the mask behind popups.
/// </summary>
public partial class OverlapUIManager : UIManagerBase
{
    /// <summary>How far below its popup a veil is drawn.</summary>
    public const int BLACK_PANEL_REMOVE_ORDER = 5;

    /// <summary>Above this many elements, hidden ones that aren't needed are destroyed.</summary>
    public const int AUTO_CLEAR_UI_COUNT = 13;

    private static readonly WorldLocal<OverlapUIManager?> _instance = new();

    public SKColor blackPanelColor = new(0, 0, 0, 166);
    public SKColor transparentPanelColor = new(0, 0, 0, 0);
    public Material? GrayMat;
    public Material? ColorfulMat;

    [NotCopied] public readonly ElementStack<UIPanelBase> previousPanelStack = new();
    [NotCopied] public readonly ElementStack<UIPopupBase> previousPopUpStack = new();
    [NotCopied] public readonly Queue<UIPopupBase> popupQueue = new();

    [NotCopied] private bool hasBackKey;

    /// <summary>The canvas of the whole interface; its camera converts positions between board and screen.</summary>
    [field: NotCopied]
    public Canvas myCanvas { get; private set; } = null!;

    /// <summary>The order of the top popup, 0 when none is open.</summary>
    [field: NotCopied]
    public int nowTopPopupOrder { get; private set; }

    /// <exception cref="InvalidOperationException">The main scene isn't built yet.</exception>
    public static OverlapUIManager Instance =>
        _instance.Value == null ? throw new InvalidOperationException("There is no OverlapUIManager yet") : _instance.Value;

    public static bool HasInstance => _instance.Value != null;

    protected override void OnCreated()
    {
        if (_instance.Value != null)
        {
            Log.Warning($"[OverlapUIManager.OnCreated] {Name}");
            Destroy(this);
            return;
        }
        _instance.Value = this;
        myCanvas = GetComponentInParent<Canvas>(includeInactive: true)!;
        MakeToast();
    }

    protected override void OnStarted()
    {
        // Narrow screens see more height, not less width.
        const float widest = 16 / 9f;
        var aspect = Object.World.Screen.Aspect;
        if (myCanvas.Camera is { } camera && aspect <= widest) camera.OrthographicSize /= aspect / widest;
    }

    protected override void OnFrame()
    {
        // A hint that ends at this key press has still kept the key from the screen.
        hasBackKey = !IScreenSurroundings.Current.IsGuided && Object.World.Input.WentDown(Key.Escape);
    }

    protected override void OnLateFrame()
    {
        // Until now a list or a bubble inside the screen could take the key for itself.
        if (hasBackKey && Object.World.Input.WentDown(Key.Escape)) OnPress_SmartphonePrev();
        ReleasePicture();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance.Value, this)) _instance.Value = null;
    }

    /// <summary>The back key closes a popup, and does what the panel wants otherwise. What can't have been seen yet wasn't meant.</summary>
    public void OnPress_SmartphonePrev()
    {
        if (IsPopupClosing) return;
        if (currentPopup is { } popup)
        {
            if (popup.IsNoticed) popup.OnPress_SmartphonePrev();
        }
        else if (currentPanel is { IsShow: true } panel && panel.IsNoticed)
        {
            panel.OnPress_SmartphonePrev();
            // Pressed twice at once, the key leads no further than the next panel.
            if (currentPanel is { } next && next != panel) next.IgnoreFirstPresses();
        }
    }
}
