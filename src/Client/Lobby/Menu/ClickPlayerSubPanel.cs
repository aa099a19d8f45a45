using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The context menu: a column of buttons beside the point that was clicked.</summary>
public class ClickPlayerSubPanel : UIPopupBase
{
    [Part] public ButtonForClickPlayerPre ButtonPre = null!;
    [Part] public RectTransform Arrow = null!;
    [Part] public RectTransform PopulateButtonPlace = null!;

    [NotCopied] public SmallPlayerData? storeSmallData;
    [NotCopied] private readonly List<ButtonForClickPlayerPre> buttons = [];
    [NotCopied] private List<SubMenuButton> entries = [];
    [NotCopied] private Vector2 mousePos;

    /// <summary>The size of the screen when the menu was placed.</summary>
    [NotCopied] private Vector2 placedIn;

    /// <summary>Opens the menu at a point of the screen, by default at the pointer.</summary>
    public static void Open(IReadOnlyList<SubMenuButton> entries, Vector2? at = null)
    {
        Screens.GetPopup<ClickPlayerSubPanel>().Init(entries, at ?? World.Current.Input.PointerPosition);
        Screens.PopupDirectly<ClickPlayerSubPanel>(showWithTransparentPanel: true);
    }

    public void Init(IReadOnlyList<SubMenuButton>? buttonStructs, Vector2 mousePos)
    {
        this.mousePos = mousePos;
        if (buttonStructs is null) return;
        storeSmallData = buttonStructs.LastOrDefault(static entry => entry.smallPlayerData is not null)?.smallPlayerData;
        entries = [.. buttonStructs.Where(static entry => entry.State != ShowButtonEnum.NotShow)];
        buttons.Fill(ButtonPre, entries, static (button, entry) => button.Init(entry));
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        UpdatePosition(mousePos);
    }

    /// <summary>Puts the buttons on the side of the point that has more room, and keeps them on the screen.</summary>
    public void UpdatePosition(Vector2 mousePos)
    {
        this.mousePos = mousePos;
        placedIn = rectTransform.Size;
        var (canvas, screen) = (Screens.myCanvas, Object.World.Screen);
        ScreenPoints.ToWorld(canvas.Rect, Vector2.Min(mousePos, new(screen.Width, screen.Height)), canvas.Camera, out var world);
        var point = Transform.InverseTransformPoint(world);
        var side = point.X < 0 ? 1 : -1;

        PopulateButtonPlace.AnchoredPosition = new Vector2(point.X + (side * ((PopulateButtonPlace.Width / 2) + Arrow.Width - 6)), point.Y);
        PopulateButtonPlace.KeepInWindow();
        var middle = PopulateButtonPlace.AnchoredPosition.Y;
        var reach = Math.Max(0, (PopulateButtonPlace.Height / 2) - Arrow.Height);
        Arrow.LocalScale = new Vector3(side, 1, 1);
        Arrow.AnchoredPosition = new Vector2(point.X + (side * Arrow.Width / 2), Math.Clamp(point.Y, middle - reach, middle + reach));
    }

    /// <summary>Checks the entries again for a newer record of the player. Those that were hidden when the menu opened stay hidden.</summary>
    public void RefreshPanel(SmallPlayerData newData)
    {
        if (!IsOpen) return;
        storeSmallData = newData;
        foreach (var entry in entries) entry.smallPlayerData = newData;
        buttons.Fill(ButtonPre, entries, static (button, entry) => button.Init(entry));
    }

    public SceneObject? GetButtonObject(SubMenuButtonType buttonType) =>
        entries.FindIndex(entry => entry.buttonType == buttonType) is >= 0 and var index ? buttons[index].Object : null;

    protected override void OnLateFrame()
    {
        if (IsShow && rectTransform.Size != placedIn) UpdatePosition(mousePos);
    }
}
