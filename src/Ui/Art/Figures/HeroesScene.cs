namespace ZarnGame.Ui;

/// <summary>All heroes, then one of each kind with back views and poses.</summary>
public sealed class HeroesScene : Scene
{
    protected override void Build()
    {
        Draw(HeroSheet.DrawAll);
        Step("Looks", () => Draw(HeroSheet.DrawOtherLooks));
        Step("Characters", () => Draw(HeroSheet.DrawCharacters));
    }
}
