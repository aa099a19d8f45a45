namespace ZarnGame.Client;

/// <summary>For testers: the server settles a battle that was never played.</summary>
public sealed class Test_BattleRequestAndResonseHandler(int deckIndex, bool isWin, Action<Test_BattleResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_BattleResponse>(callback)
{
    public override void Send() => Send(new Test_BattleRequest(isWin, deckIndex));

    protected override void OnSuccess(Test_BattleResponse response)
    {
        var account = Player.playerDBEntity!;
        BattleConclusionContainer conclusion = new();
        conclusion.AddItem(new BattleConclusion_NormalWinLose { normalWinLose = response.isWin ? EBattleResult.Win : EBattleResult.Lose });
        conclusion.AddItem(new BattleConclusion_ELO([EBattleConclusionParam.ELO_Normal])
        {
            eloTable = { [account.PlayerKey] = new() { originElo = account.ELO, afterElo = response.afterElo, originHighestElo = account.HighestELO } },
        });
        conclusion.AddItem(new BattleConclusion_Chest { chestStatus = response.chestStatus, chestList = response.chest is { } chest ? [chest] : [] });
        conclusion.AddItem(new BattleConclusion_Reward { finalRewardData = response.final });
        conclusion.AddItem(new BattleConclusion_Mission
        {
            attendProgress =
                [.. (response.missions ?? []).Select(static step => new MorviaTuple<EMissionRuleType, int, string>(step.item1, step.item3, step.item2))],
        });
        if (response.shopUpdateTable is { } shops)
        {
            conclusion.AddItem(new BattleConclusion_UpdateArenaAndShop([EBattleConclusionParam.Update_UpdateShop]) { newShops = shops });
        }
        new ApplyBattleConclusionGOP(conclusion) { OnMissionsProgressed = PendingBattleGains.Instance.AddMissions }.execute(Player);
        ClientDataController.Instance.NotifyChanged(PlayerChange.All);
    }
}
