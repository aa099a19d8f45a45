namespace ZarnGame;

public sealed class StartScene : Scene
{
    protected override void Build() => Draw(StartPicture.Draw);
}
