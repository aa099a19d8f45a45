namespace ZarnGame.Client;

/// <summary>A chest's bonus throw: the offer on the summary page, the board, each kind of reward, and the way back.</summary>
public sealed class RewardMapScene : InterfaceScene
{
    private const int SampleHero = 1011;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var player = Player;
        ConnectionController.Instance.SendOpenChestByDiamondRequest(player.playerChest!.Keys.Max());
        var reveal = GetRewardPanel.Instance;

        Step("offer", reveal.OnClick_Skip);
        Step("throw", reveal.totalFinalPanel.adPanel.Onclick_WatchAdButton);

        // Headless, this step gives the hero time to walk.
        Step("prize", static () => { });
        Step("card", () => Show(FinalRewardType.SpecificCard, 3, player.playerCard!.Keys.Min()));
        Step("hero", static () => Show(FinalRewardType.SpecificCard, 1, SampleHero));
        Step("diamonds", static () => Show(FinalRewardType.Diamond, 10));
        Step("won", static () => RewardMapInputPanel.Instance.Onclick_OKButton());
    }

    private static void Show(FinalRewardType type, int quantity, int cardId = 0) =>
        RewardMapInputPanel.Instance.OnStepReward(new() { rewards = [new() { rewardType = type, quantity = quantity, intParam = cardId }] });
}
