namespace ZarnGame;

public sealed class StartScene : Scene
{
    protected override void Build()
    {
        // The game doesn't wait for the picture; a scene shows it from the beginning.
        StartPicture.Prepare().GetAwaiter().GetResult();
        Fill(new StartPicture());
    }
}
