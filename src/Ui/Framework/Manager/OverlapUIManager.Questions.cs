using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>What others ask about the screen.</summary>
public partial class OverlapUIManager
{
    private static readonly WorldLocal<int> FirstFinger = new();

    /// <summary>The finger that touched first, as <see cref="isClickOnUI"/> found it.</summary>
    public static int fingerID => FirstFinger.Value;

    // Cut-ins that hide themselves never pass through HideCutIn, so currentCutIn can outlive them.
    private UIBase? Top => currentCutIn is { IsOpen: true } cutIn ? cutIn : currentPopup is { } popup ? popup : currentPanel;

    public string GetCurrentPop() => currentPopup is { } popup ? popup.GetType().FullName! : "null";

    public string GetCurrentPanel() => currentPanel is { } panel ? panel.GetType().FullName! : "null";

    public string GetTopUI() => GetTopUIType() is { } type ? type.Name : "null";

    public Type? GetTopUIType() => Top is { } top ? top.GetType() : null;

    /// <summary>The pointer is over the interface, the mask behind popups aside.</summary>
    public static bool IsPointerOnUI => Pointer.Over is not (null or { Parent.Tag: "BlackPanel" });

    /// <summary>The first touch is on the interface, see <see cref="IsPointerOnUI"/>, or is meant for it.</summary>
    public static bool isClickOnUI()
    {
        var touches = World.Current.Input.Touches;
        if (touches.Count == 0) return false;
        FirstFinger.Value = touches[0].Id;
        return IsPointerOnUI || Pointer.IgnoresPress;
    }
}
