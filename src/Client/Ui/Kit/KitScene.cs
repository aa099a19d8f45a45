namespace ZarnGame;

/// <summary>All pieces of the kit, and then how screens look that are made of them.</summary>
public sealed class KitScene : Scene
{
    protected override void Build()
    {
        Draw(KitSheet.Draw);
        Step("Collection", () => Draw(CollectionSheet.Draw));
        Step("Popup", () => Draw(PopupSheet.Draw));
        Step("Reward", () => Draw(RewardSheet.Draw));
    }
}
