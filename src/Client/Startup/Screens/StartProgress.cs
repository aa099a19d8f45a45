/*
 * Shows a progress bar that gives way to an error text and a close button when something fails.
 * OnCreated builds the bar and the words, so it must have run before a changed Share or a fault
 * arrives. Setting Share only requests a redraw; DrawBar reads the field when it paints. ShowFault
 * hides the bar, and nothing here brings it back. The close field doubles as the mark that a fault
 * is shown.
 */
using Engine;
using Files;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Under the start picture: how much of the game is ready, or why it can't start.</summary>
[NeedsRect]
public sealed class StartProgress : Component
{
    private const int MostLines = 4;
    private const float RoomForClose = 96;
    private const float FaultSize = 32;

    [NotCopied] private DrawnGraphic bar = null!;
    [NotCopied] private Text words = null!;
    [NotCopied] private Button? close;
    [NotCopied] private float share;

    /// <summary>The words stand here because the tables of texts may be what is broken.</summary>
    private static bool InChinese => GameLanguage.Chosen == "zh";

    /// <summary>From 0 to 1.</summary>
    public float Share
    {
        get => share;
        set
        {
            // An unchanged share costs no redraw, so callers may set it as often as they like.
            if (share == value) return;
            share = value;
            bar.Redraw();
        }
    }

    /// <param name="hasStarted">The game was running already.</param>
    public void ShowFault(Exception fault, bool hasStarted = false)
    {
        bar.Object.Active = false;
        var headline = hasStarted ? InChinese ? "遊戲必須關閉。" : "The game had to stop." : InChinese ? "遊戲無法啟動。" : "The game can't start.";
        var lines = fault.TextIn(GameLanguage.Chosen).Split('\n');
        // Up to four lines are shown whole. With six, three stay and left is 6 - 4 + 1 = 3, so the
        // note takes the fourth line. The smallest possible left is 2, which is why the wording
        // needs no singular.
        if (lines.Length > MostLines)
        {
            var left = lines.Length - MostLines + 1;
            lines = [.. lines.Take(MostLines - 1), InChinese ? $"還有 {left} 項，都寫在記錄檔裡" : $"and {left} more, which the log names"];
        }
        // A fault's text can hold any characters, so it is escaped as a whole before it becomes
        // content.
        words.Content = Text.Escape($"{headline}\n{string.Join('\n', lines)}");
        words.FontSize = FaultSize;
        // A later fault replaces the words but keeps the first button; otherwise a second one
        // would be laid over it.
        if (close != null) return;
        words.Rect.Fill(top: -RoomForClose, bottom: RoomForClose);
        close = AddCloseButton();
    }

    protected override void OnFrame()
    {
        // Escape quits only once a fault is shown; during normal loading it does nothing here.
        if (close != null && Object.World.Input.WentDown(Key.Escape)) Object.World.Device.Quit();
    }

    protected override void OnCreated()
    {
        var place = new SceneObject("Bar", Transform, rect: true);
        // The 720 by 28 bar of DrawBar plus 4 on each side for its outline. Change both places
        // together.
        place.Rect.Size = new(728, 36);
        bar = (DrawnGraphic)place.AddComponent(new DrawnGraphic { Drawing = DrawBar });

        words = new SceneObject("Words", Transform, rect: true).AddComponent<Text>();
        words.Rect.Fill();
        words.Style = TextStyles.Scene;
        words.Alignment = Alignment.MiddleCenter;
        words.SmallestSize = 14;
    }

    /// <summary>The window may fill the whole screen, without a frame to close it.</summary>
    private Button AddCloseButton()
    {
        var plate = new SceneObject("Close", Transform, rect: true);
        // With both anchors on one point the plate doesn't stretch with its parent and keeps the
        // size set below.
        plate.Rect.AnchorMin = plate.Rect.AnchorMax = plate.Rect.Pivot = new(0.5f, 0);
        plate.Rect.Size = new(240, 76);
        plate.AddComponent(new PieceImage { Piece = "button color=gold" });
        var caption = new SceneObject("Caption", plate.Transform, rect: true).AddComponent<Text>();
        caption.Rect.Fill(bottom: 8);
        caption.Style = TextStyles.Button with { Size = 34 };
        caption.Alignment = Alignment.MiddleCenter;
        // The caption lies over the plate and would otherwise catch the clicks meant for the
        // button.
        caption.TakesHits = false;
        caption.Content = InChinese ? "關閉" : "Close";
        var button = plate.AddComponent<Button>();
        button.Click.Add(Object.World.Device.Quit);
        return button;
    }

    private void DrawBar(SKCanvas canvas)
    {
        // Within its outline.
        using (canvas.Placed(4, 4, 1)) new BarPiece(720, 28, Palette.Gold, share).Draw(canvas);
    }
}
