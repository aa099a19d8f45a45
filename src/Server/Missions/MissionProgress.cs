namespace ZarnGame.Server;

/// <summary>
/// Counts what only the server sees for a player's missions and achievements, and sends their client the records that rose. What a shared
/// operation counts on both sides, and what a battle counts, doesn't come through here.
/// </summary>
public sealed class MissionProgress : ServerService
{
    /// <param name="param">The card, hero or rarity that it was done with.</param>
    public void Count(Account account, EMissionRuleType rule, int amount, string param = PlayerMissionDBEntity.NoParameter) =>
        Count(account, missions => missions.AddMissionProgress(rule, amount, param));

    public void CountOpenedChest(Account account, FinalRewardData content) => Count(account, missions =>
    {
        missions.AddMissionProgress(EMissionRuleType.OpenChest, 1, PlayerMissionDBEntity.NoParameter);
        foreach (var cards in content.rewards.Where(static reward => reward.rewardType == FinalRewardType.SpecificCard))
        {
            missions.AddMissionProgress(EMissionRuleType.GainCard_Any, cards.quantity, PlayerMissionDBEntity.NoParameter);
            missions.AddMissionProgress(EMissionRuleType.GainCard_WithRarity, cards.quantity, $"{BaseCardExcelManager.Instance.GetRarityById(cards.intParam)}");
        }
    });

    /// <param name="value">The rank at the end of an event, or the arena level or number of decorations reached.</param>
    public void Achieve(Account account, EMedalRuleType type, int value)
    {
        if (account.IsComputer || account.Data.missionController is not { } missions) return;
        missions.AttachNornalAchieve(type, out var risen, value, "");
        Announce(account, risen);
    }

    private void Count(Account account, Action<PlayerMissionController> report)
    {
        if (account.IsComputer || account.Data.missionController is not { } missions) return;
        report(missions);
        missions.AbsorbAllMissionProgress(risen => Announce(account, risen), hasPrivilegeToIgnoreCrown: false, hasUnlockCrownMission: false);
    }

    private void Announce(Account account, List<PlayerMissionDBEntity> risen)
    {
        if (risen.Count == 0) return;
        var current = risen.ConvertAll(mission => account.Data.missionController!.GetMission(mission.Key)!);
        Server.Send(account.Key, new UpdateMedalAchieveEvent(GameOPResultCode.Success, current));
    }
}
