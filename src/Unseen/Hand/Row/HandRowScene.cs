namespace ZarnGame.Unseen;

/// <summary>The hand as a straight row: a click on a card brings up its questions.</summary>
public sealed class HandRowScene : BattleScreenScene
{
    private const int Banana = 9;

    protected override void BuildScreens()
    {
        var hand = StaticDataGetter.Templates.Instantiate(nameof(TestUIHandCardController),
            Manager.panelParentTrans)!.GetComponent<TestUIHandCardController>()!;
        Step("next card", () => hand.SetNextCard(Banana));
        Step("idle", hand.Switch);
    }
}
