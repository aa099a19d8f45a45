namespace ZarnGame;

public sealed class KitScene : Scene
{
    protected override void Build() => Draw(KitSheet.Draw);
}
