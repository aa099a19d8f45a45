using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The texts of a card, for pictures and scenes that draw one whole.</summary>
public sealed record CardTexts(string Name, string Level = "", string Cost = "")
{
    private static readonly SKColor LevelColor = new(0xFFB06A1E);
    private static readonly TextStyle NameStyle = TextStyles.Heading with { Size = 28, LineHeight = .94f };

    /// <summary>Draws the texts of a card whose rectangle begins at (0, 0).</summary>
    public void Draw(SKCanvas canvas)
    {
        DrawName(canvas);
        var middle = CardPiece.NameArea.MidX;
        if (Level != "") canvas.DrawLineCentered(Level, middle, CardPiece.NameArea.Bottom - 17, NameStyle with { Size = 21, Color = LevelColor });
        if (Cost != "")
        {
            canvas.DrawLineCentered(Cost, CardPiece.CostCenter.X, CardPiece.CostCenter.Y, TextStyles.Title with { Size = 43, Shadow = .045f });
        }
    }

    /// <summary>Long names take a second line before they become small.</summary>
    private void DrawName(SKCanvas canvas)
    {
        // The medal covers the plate's upper edge.
        var room = CardPiece.NameArea;
        room = new(room.Left + 6, room.Top + 15, room.Right - 6, room.Bottom - (Level == "" ? 4 : 27));
        TextBox box = new() { Width = room.Width, Height = room.Height, Alignment = Alignment.MiddleCenter, SmallestSize = 16, Tags = false };
        TextLayout.Get(Name, NameStyle, box).Draw(canvas, room.Left, room.Top);
    }
}
