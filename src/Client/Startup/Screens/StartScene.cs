using Engine;

namespace ZarnGame.Client;

public sealed class StartScene : Scene
{
    protected override void Build()
    {
        // A mistake in the content is told in English.
        Tolerate(ScreenFaultKind.Untranslated, "Words");
        // The game doesn't wait for the picture; a scene shows it from the beginning.
        StartPicture.Prepare().GetAwaiter().GetResult();
        Fill(new StartPicture());
        var progress = GameStart.AddProgress(Canvas.Transform);
        Step("loading", () => progress.Share = 0.6f);
        Step("broken", () => progress.ShowFault(new FormatException("content/tables/Shop/ShopItemExcelEntity.csv:12: there is no card 4711")));
    }
}
