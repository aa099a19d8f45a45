using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The logo and the version, as the screens of the start-up show them.</summary>
public static class GameLogo
{
    public static string VersionText => string.Format(Localizer.GetLocalization("UICommonText", "Version"), World.Current.Device.Version);

    /// <summary>A language without a logo gets the English one.</summary>
    public static string PathOf(string? language) =>
        GameSprites.Store.Has($"Sprite/Logo/Logo_{language}") ? $"Sprite/Logo/Logo_{language}" : "Sprite/Logo/Logo_en";

    public static Sprite Of(string? language) => GameSprites.Get(PathOf(language));

    [SpritePlate("logo")]
    private static KitPiece Logo(RecipeValues recipe) => new LogoPiece(recipe.Text("motto").Replace('_', ' '));

    private sealed record LogoPiece(string Motto) : KitPiece(1500, 800)
    {
        public override float Reach => 0;

        public override void Draw(SKCanvas canvas)
        {
            using var placed = canvas.Placed(Area.MidX, Area.MidY + 100, 1);
            TitlePiece.DrawLogo(canvas);
            canvas.DrawLineCentered(Motto, 0, 228, TextStyles.Title with { Size = 52 });
        }
    }
}
