namespace ZarnGame;

public sealed class StartScene : Scene
{
    protected override void Build()
    {
        // The game doesn't wait for the picture; a scene shows it from the beginning.
        StartPicture.Prepare().GetAwaiter().GetResult();
        Fill(new StartPicture());
        var progress = GameStart.AddProgress(Canvas.Transform);
        Step("loading", () => progress.Share = 0.6f);
        Step("broken", () => progress.ShowFault("content/tables/Shop/ShopItemExcelEntity.csv:12: there is no card 4711"));
    }
}
