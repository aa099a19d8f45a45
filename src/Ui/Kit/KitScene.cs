namespace ZarnGame.Ui;

/// <summary>All pieces of the kit.</summary>
public sealed class KitScene : Scene
{
    protected override void Build() => Draw(KitSheet.Draw);
}
