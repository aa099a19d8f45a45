using Engine;

namespace ZarnGame.Client;

public sealed class StartScene : Scene
{
    protected override void Build()
    {
        // A fault at the start is told in English, because the texts may be what is broken.
        Tolerate(ScreenFaultKind.Untranslated, "Words");
        // The game doesn't wait for the picture; a scene shows it from the beginning.
        StartPicture.Prepare().GetAwaiter().GetResult();
        Fill(new StartPicture());
        var progress = GameStart.AddProgress(Canvas.Transform);
        Step("loading", () => progress.Share = 0.6f);
        Step("broken", () => progress.ShowFault("content/tables/Shop/ShopItemExcelEntity.csv:12: there is no card 4711"));
    }
}
