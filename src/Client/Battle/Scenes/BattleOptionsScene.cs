namespace ZarnGame.Client;

/// <summary>The options of a battle. They need a real one: the concede button reads its state.</summary>
public sealed class BattleOptionsScene : Scene
{
    private static OverlapUIManager Manager => Screens;

    protected override void Build()
    {
        PlayCardScene.StartWith(Canvas, GameDefinitions.Instance.CARD_ID_BANANA);
        Step("open", () => Manager.GetPanel<BattleInputPanel1>().OnClick_Setting());
        Step("at once", () => Manager.GetPopup<BattleOptionPanel>().OnClick_CastCardSimplified(2));
    }
}
