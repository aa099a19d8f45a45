using SkiaSharp;

namespace ZarnGame;

/// <summary>The texts of a card, for pictures and scenes that draw one whole.</summary>
public sealed record CardTexts(string Name, string Level = "", string Cost = "")
{
    private static readonly SKColor LevelColor = new(0xFFB06A1E);

    /// <summary>Draws the texts of a card whose rectangle begins at (0, 0).</summary>
    public void Draw(SKCanvas canvas)
    {
        var area = CardPiece.NameArea;
        var name = TextStyles.Heading with { Size = 28 };
        var middle = Level == "" ? area.MidY + 4 : area.Top + 30;
        canvas.DrawLineCentered(Name, area.MidX, middle, name, area.Width - 18);
        if (Level != "") canvas.DrawLineCentered(Level, area.MidX, area.Top + 61, name with { Size = 22, Color = LevelColor });
        if (Cost != "")
        {
            canvas.DrawLineCentered(Cost, CardPiece.CostCenter.X, CardPiece.CostCenter.Y, TextStyles.Title with { Size = 43, Shadow = .045f });
        }
    }
}
